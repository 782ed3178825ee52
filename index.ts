import 'expo'; // must be first: installs the loader that import() needs in the browser
import '@/platform/sharedCode'; // must be second: wraps that loader
import { AppRegistry, Platform } from 'react-native';
import { handleBackgroundPush } from '@/app/backgroundPush';
import { Root } from '@/app/Root';
import { deleteLeftovers } from '@/platform/leftovers';
import { cloudMessaging } from '@/platform/sdk/cloudMessaging';

const APP_NAME = 'DazodaZizaz'; // the component name that the native projects launch

// Not in Root, which Android may mount again while an upload is running.
deleteLeftovers();
cloudMessaging.onBackgroundMessage(handleBackgroundPush);
AppRegistry.registerComponent(APP_NAME, () => Root);
if (Platform.OS === 'web') {
  AppRegistry.runApplication(APP_NAME, { rootTag: document.getElementById('root') });
}
