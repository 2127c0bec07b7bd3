/** What an exercise is for, by its code. Mobility drills have cues instead. */
export const descriptions: Readonly<Record<string, string>> = {
  SQ0: 'The squat of the platform: your competition stance, bar position and depth, with the commands of a meet in mind.',
  SQ1: 'A squat with the load hanging from a belt. It trains the legs hard and gives the back and shoulders a rest.',
  SQ2: 'A squat with the bar on the upper traps. The upright torso moves more of the work to the quads.',
  SQ3: 'A competition squat with a two-second pause at the bottom. It builds strength out of the hole and control on the way into it.',
  SQ4: 'A machine squat on a fixed path. It brings the quads close to failure without tiring the lower back.',
  SQ5: 'A competition squat lowered over three seconds. The slow descent teaches balance and position with a load that is easy to recover from.',
  SQ6: 'A squat with a padded bar whose handles stand in front. The bar tries to fold you forward, so the upper back works hard while the shoulders rest.',
  SQ7: 'A squat that starts from a dead stop on the safety pins. Set them at your sticking point to build strength exactly there.',
  SQ11: 'A squat with the bar on the front of the shoulders. It strengthens the quads and the upper back, and punishes any forward lean.',
  SQ12: 'The competition squat in knee wraps or a squat suit, to practise with the equipment that you wear at the meet.',
  SQ42: 'A squat with bands that hang from the rack and take weight off the bar at the bottom. It lets you feel heavy loads with less stress in the deepest position.',
  SQ300:
    'A machine press for the legs. It adds work for the quads and glutes with little to balance and nothing on the spine.',
  BN0: 'The bench press of the platform: your competition grip and arch, and a motionless bar on the chest before every press.',
  BN44: 'A bench press to one board on the chest. It shortens the range slightly and strengthens the press just off the chest.',
  BN45: 'A bench press to two boards on the chest. It overloads the middle of the press, where many lifters get stuck.',
  BN46: 'A bench press to three boards on the chest. It overloads the triceps and the lockout with more weight than a full press allows.',
  BN47: 'A bench press held on the chest for a count of three. It builds tightness at the bottom and power off the chest.',
  BN48: 'A bench press held on the chest for a count of five. The long pause removes every bounce, so you learn to stay tight with a lighter load.',
  BN50: 'A bench press with a bar that is bent in the middle. The hands travel below the chest, which trains the pecs in a deep stretch.',
  BN52: 'A bench press with the hands a few centimetres closer than in competition. It moves more of the work to the triceps and helps the lockout.',
  BN54: 'A bench press with dumbbells. Each arm works for itself, through a longer range and with a path that suits the shoulders.',
  BN55: 'A dumbbell press that stays for a moment in the deepest position. It loads the pecs in a stretch and needs less weight than usual.',
  BN56: 'A dumbbell press from the floor. The floor stops the elbows, which spares the shoulders and puts the triceps to work.',
  BN57: 'A dumbbell press on an incline. It strengthens the upper chest and the front of the shoulders, which carry the bar through the middle of the bench press.',
  BN61: 'A bench press with the feet off the floor. Without leg drive the chest and arms have to do all the work, and every wobble shows.',
  BN62: 'A barbell press on an incline of about 30 degrees, for the upper chest and the front of the shoulders.',
  BN63: 'Dumbbells in a wide arc over the chest. It isolates the pecs, so use a light weight and a slow stretch.',
  BN73: 'A bench press that stops a finger’s width above the chest. Holding the bar there without support builds control and strength off the chest.',
  BN80: 'A bench press from the floor. Without leg drive and with a shorter range it strengthens the triceps and the lockout.',
  BN82: 'A bench press that starts from a dead stop on the safety pins. Set them at your sticking point to build strength exactly there.',
  BN95: 'A bench press with bands that hang from the rack and take weight off the bar at the chest. The load grows on the way up and trains the lockout.',
  BN96: 'A bench press to a stack of boards on the chest. The number of boards sets the range: fewer boards as you get stronger or healthier.',
  DL0: 'The deadlift of the platform: your competition stance and grip, every repetition pulled from a dead stop.',
  DL14: 'A deadlift lowered from the top with soft knees until the hamstrings stop you. It strengthens the hips and hamstrings in a deep stretch.',
  DL21: 'A barbell row with the torso close to parallel to the floor. It strengthens the lats and upper back, and the lower back that holds the position for squat and deadlift.',
  DL26: 'Hips driven up against a barbell with the shoulders on a bench. It trains the glutes and the lockout of the deadlift with hardly any load on the back.',
  DL97: 'A deadlift from blocks two inches high. The shorter pull allows a little more weight and puts the focus on the knees and above.',
  DL98: 'A deadlift from blocks four inches high. It overloads the upper half of the pull and the lockout.',
  DL102:
    'The deadlift with the hands outside the legs. For sumo lifters it builds the back and hips that their competition stance trains less.',
  DL116:
    'Conventional deadlifts without a stop on the floor, with straps so that the grip does not end the set. They add volume for back and hips.',
  DL117:
    'Light conventional deadlifts for practice. Every repetition should look the same: wedge in, push the floor away, stand tall.',
  DL118:
    'A conventional deadlift standing on a one-inch plate. The longer pull builds leg drive and speed off the floor.',
  DL122:
    'A deadlift that begins by sitting back to a low box. It teaches you to load the hips and keep your back in position until the bar passes the knees.',
  DL126:
    'A conventional deadlift from three-inch blocks. It overloads the pull above the knee for lifters who lose the bar near lockout.',
  DL129:
    'Shoulders lifted straight up against a heavy barbell. It builds the traps that hold the bar at the top of a deadlift and carry it in a squat.',
  DL132:
    'A sumo deadlift standing on a one-inch plate. The longer pull builds patience and leg drive off the floor.',
  DL134:
    'A squat to a box: sit back, stay tight for a moment and drive up. It teaches you to use the hips, and the box sets the same depth every time.',
  DL137: 'A sumo deadlift from three-inch blocks. It overloads the glutes and the lockout.',
  DL147:
    'A deadlift from three-inch blocks with a very wide grip. The wide grip asks more of the upper back, while the blocks keep the start within reach.',
  DL150:
    'A deadlift with the hips high and the knees almost straight, every repetition from the floor. It strengthens the hamstrings and the lower back.',
  DL151:
    'A deadlift from low blocks. Starting a little higher eases the lower back and hips while you work back to the floor.',
  DL152:
    'A deadlift with bands that hang from the rack and take weight off the bar near the floor. It lets you hold heavy loads at lockout with an easier start.',
  DL301:
    'A conventional deadlift from a raised platform. It trains the start of the pull through a longer range and carries over to speed off the floor.',
  QD33: 'A machine exercise for the quads alone. Pause for a moment with straight knees and lower slowly.',
  QD35: 'Long steps with a weight in each hand. They train quads and glutes one leg at a time and show any difference between the sides.',
  QD36: 'A squat in a fixed step position. It trains the quads one leg at a time with little load on the back.',
  JP182:
    'Jumps from the floor onto a box. They train you to produce force quickly; step down instead of jumping, and stop before you slow down.',
  JP186:
    'Explosive pushups from the floor onto low boxes. They train speed off the chest for the bench press.',
  TR90: 'A barbell lowered to the forehead from straight arms. It strengthens the triceps for the lockout of the bench press.',
}
