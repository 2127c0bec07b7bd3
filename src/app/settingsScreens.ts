/*
 * Maps the names of settings routes to functions that import their screens, so a screen's module
 * is requested only when its function is called. The routes fall into three groups by who draws
 * the header and whether the main navigator knows the same name. The types tie the groups to the
 * route lists, so a wrong name fails to compile.
 */
import type { NativeStackScreenProps } from '@react-navigation/native-stack'
import type { MainRoutes, SettingsRoutes } from '#/navigation/routes'
import type { LoadScreen } from './lazyScreen'

/**
 * Routes that only the settings have; a name that is also in `MainRoutes` belongs to
 * `sharedScreens`.
 */
type OwnRoutes = Exclude<keyof SettingsRoutes, keyof MainRoutes>

/** Pages with the settings' own header, under its title. */
export const titledScreens: {
  /**
   * The mapped type demands an entry for every name it covers: a new route of the settings' own
   * fails to compile until it has a title and a loader here. `MesocyclesHomeScreen` is left out
   * because `loadProgramDesign` handles it.
   */
  [Name in Exclude<OwnRoutes, 'MesocyclesHomeScreen'>]: [
    title: string,
    load: LoadScreen<NativeStackScreenProps<SettingsRoutes, Name>>,
  ]
} = {
  NutritionScreen: ['Nutrition', () => import('#/settings/NutritionScreen')],
  TrainingPreferenceScreen: ['Training', () => import('#/settings/TrainingPreferenceScreen')],
  MyProgramScreen: ['My Program', () => import('#/customization/program/MyProgramScreen')],
  BarLoadWarmupsScreen: ['Bar Load Warmups', () => import('#/settings/barLoad/BarLoadWarmupsScreen')],
  UpdateTrainingPreferencesScreen: [
    'Training Split',
    () => import('#/customization/older/UpdateTrainingPreferencesScreen'),
  ],
  TrainingEngineScreen: ['Training Engine', () => import('#/customization/program/TrainingEngineScreen')],
  CopyProgramScreen: ['Copy Program', () => import('#/settings/copy/CopyProgramScreen')],
  AccountScreen: ['Account', () => import('#/settings/account/AccountScreen')],
  UpdateEmailScreen: ['Update Email', () => import('#/settings/account/UpdateEmailScreen')],
  ChangePasswordScreen: ['Change Password', () => import('#/settings/account/ChangePasswordScreen')],
  AboutScreen: ['About', () => import('#/settings/account/AboutScreen')],
}

/** Brings its own header. */
export const loadProgramDesign: LoadScreen<
  NativeStackScreenProps<SettingsRoutes, 'MesocyclesHomeScreen'>
> = () => import('#/customization/design/MesocyclesHomeScreen')

/** Pages that also lie over the tabs, under the same names, and bring their own header. */
export const sharedScreens = {
  // `satisfies` checks that the names exist in both route lists but keeps the exact type of each
  // import. Since the keys are optional there, a shared route that is not listed raises no error.
  MicrocyclesHomeScreen: () => import('#/splits/library/MicrocyclesHomeScreen'),
  MicrocyclesScreen: () => import('#/splits/flow/legacy/MicrocyclesScreen'),
  TrainingSplitScreen: () => import('#/splits/structure/TrainingSplitScreen'),
  AssignToBlockScreen: () => import('#/splits/flow/legacy/AssignToBlockScreen'),
  ReplaceMicrocycleScreen: () => import('#/splits/ReplaceMicrocycleScreen'),
  MicrocycleDetailScreen: () => import('#/splits/MicrocycleDetailScreen'),
  MicrocycleDetailScreenAlt: () => import('#/splits/library/MicrocycleDetailScreenAlt'),
  // The key is the route's name and need not match the module's, as here; navigation goes by the
  // key.
  TrainingSplit: () => import('#/splits/flow/NewTrainingSplitScreen'),
  TrainingSplitFlowScreen: () => import('#/splits/flow/TrainingSplitFlowScreen'),
  UpdateNumericValueScreen: () => import('#/exercises/settings/UpdateNumericValueScreen'),
} satisfies { [Name in keyof SettingsRoutes & keyof MainRoutes]?: () => Promise<unknown> }
