import { registerRootComponent } from 'expo'
import { createElement } from 'react'
import { Text, View } from 'react-native'

// What the framework itself takes to show something.
registerRootComponent(() => createElement(View, null, createElement(Text, { id: 'empty' }, 'Ready')))
