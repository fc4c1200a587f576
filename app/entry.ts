// First of all, else there is no fast refresh.
import 'expo';
import { AppRegistry, LogBox } from 'react-native';
import { enableScreens } from 'react-native-screens';
import { splash } from '@/platform/device/splash';
import { RootComponent } from './RootComponent';
import { startInHost } from './startInHost';

const ROOT_COMPONENT = 'mivoracn';

splash.keep();
enableScreens();

// Diagnostics that matter go to the service. Only a developer wants the console.
if (!__DEV__) {
  for (const level of ['info', 'log', 'warn', 'error', 'assert'] as const) {
    console[level] = () => {};
  }
}
LogBox.ignoreAllLogs();

AppRegistry.registerComponent(ROOT_COMPONENT, () => RootComponent);
startInHost(ROOT_COMPONENT);
