// These add device controls, which must be there before the app uses the modules.
import '@/platform/biometrics';
import '@/platform/sdk/smsRetriever';
import '@/platform/simulator/sentEvents';
import '@/platform/storeVersion';
import { type ReactNode, useEffect, useState } from 'react';
import { StatusBar } from 'react-native';
import { initialWindowMetrics, SafeAreaProvider } from 'react-native-safe-area-context';
import { Provider } from 'react-redux';
import { AlertHost } from '@/platform/alert';
import { PromptHost } from '@/platform/simulator/PromptHost';
import { ToastHost } from '@/platform/toast';
import { KeyboardProvider } from '@/platform/views/KeyboardScroll';
import { PressShield } from '@/platform/views/PressShield';
import { persistor, store } from '@/store/store';
import { App } from './App';
import { startServices } from './startUp';

/** Renders nothing until the persisted state is restored. */
function PersistGate({ children }: { children: ReactNode }) {
  const [isRestored, setIsRestored] = useState(false);
  useEffect(() => {
    void persistor.restored.then(() => setIsRestored(true));
  }, []);
  return isRestored && children;
}

export function Root() {
  useEffect(startServices, []);
  return (
    <Provider store={store}>
      <PersistGate>
        {/* Otherwise the first screen would wait for a layout. */}
        <SafeAreaProvider initialMetrics={initialWindowMetrics}>
          <StatusBar barStyle="dark-content" />
          <KeyboardProvider>
            <PressShield>
              <App />
              <ToastHost />
              <AlertHost />
              <PromptHost />
            </PressShield>
          </KeyboardProvider>
        </SafeAreaProvider>
      </PersistGate>
    </Provider>
  );
}
