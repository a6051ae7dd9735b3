import { registerRootComponent } from 'expo'
import type { ComponentType } from 'react'
import { AppRegistry } from 'react-native'
import { App } from './App'
import { appIdentity } from './appIdentity'

// The gallery is for development: without the variable the bundler leaves it and all that it shows out.
const Root: ComponentType = process.env.EXPO_PUBLIC_GALLERY
  ? // eslint-disable-next-line @typescript-eslint/no-require-imports
    require('./GalleryRoot').GalleryRoot
  : App

AppRegistry.registerComponent(appIdentity.name, () => Root)
// The generated native projects and the web page start the app under the toolkit's own name.
registerRootComponent(Root)
