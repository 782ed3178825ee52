import { configureStore, createListenerMiddleware } from '@reduxjs/toolkit';
import { useDispatch, useSelector } from 'react-redux';
import { expectExpiry } from '@/http/expiredSession';
import { airship } from '@/platform/airship';
import { dropLateAnswers } from './lateAnswers';
import { persist, restorable } from './persistence';
import { type RootState, rootReducer } from './rootReducer';
import { clearSession, setSession } from './session';

const listeners = createListenerMiddleware();
listeners.startListening({
  actionCreator: clearSession,
  effect: () => airship.resetContact().catch(() => {}),
});
listeners.startListening({ actionCreator: setSession, effect: expectExpiry });

export const store = configureStore({
  reducer: restorable(rootReducer),
  middleware: (defaults) => defaults().prepend(listeners.middleware, dropLateAnswers),
});

export const persistor = persist(store, [
  'userKYC',
  'fd',
  'unlistedEquities',
  'appData',
  'bonds',
  'session',
]);

export type AppDispatch = typeof store.dispatch;
export const useAppDispatch = useDispatch.withTypes<AppDispatch>();
export const useAppSelector = useSelector.withTypes<RootState>();
