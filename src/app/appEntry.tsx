import { registerRootComponent } from 'expo'
import { AppRegistry } from 'react-native'
import { App } from './App'
import { appIdentity } from './appIdentity'

AppRegistry.registerComponent(appIdentity.name, () => App)
// The generated native projects and the web page start the app under the toolkit's own name.
registerRootComponent(App)
