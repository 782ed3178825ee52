import 'expo'; // first: it installs the loader that import() needs in the browser
import '@/platform/sharedCode'; // next: it changes that loader
import { AppRegistry, Platform } from 'react-native';
import { handleBackgroundPush } from '@/app/backgroundPush';
import { Root } from '@/app/Root';
import { cloudMessaging } from '@/platform/sdk/cloudMessaging';

const NAME = 'DazodaZizaz'; // under which the native shells start the app

cloudMessaging.onBackgroundMessage(handleBackgroundPush);
AppRegistry.registerComponent(NAME, () => Root);
if (Platform.OS === 'web') {
  AppRegistry.runApplication(NAME, { rootTag: document.getElementById('root') });
}
