import { configureStore, createListenerMiddleware } from '@reduxjs/toolkit';
import { useDispatch, useSelector } from 'react-redux';
import { resetExpiryGuard } from '@/http/expiredSession';
import { airship } from '@/platform/sdk/airship';
import { connectBullionPartner } from './bullions/customer';
import { persist, restorable } from './persistence';
import { type RootState, rootReducer } from './rootReducer';
import { clearSession, setSession } from './session';
import { dropStaleResponses } from './staleResponses';

const listeners = createListenerMiddleware();
listeners.startListening({
  actionCreator: clearSession,
  effect: () => airship.resetContact().catch(() => {}),
});
listeners.startListening({ actionCreator: setSession, effect: resetExpiryGuard });

/**
 * The development checks run on every action and would spend most of their time on price history.
 */
const ignored = { ignoredPaths: ['bullions.prices'] };
const DEV_CHECK_OPTIONS = {
  immutableCheck: ignored,
  serializableCheck: { ...ignored, ignoredActionPaths: ['payload.prices'] },
};

export const store = configureStore({
  reducer: restorable<RootState>(rootReducer),
  middleware: (defaults) =>
    defaults(DEV_CHECK_OPTIONS).prepend(listeners.middleware, dropStaleResponses),
});

connectBullionPartner(store);

export const persistor = persist(store, {
  session: [],
  userKYC: [],
  appData: ['appData'],
  bonds: ['bondsList'],
  fd: ['fdList', 'fdFaq', 'testimonials'],
  unlistedEquities: ['unlistedEquities', 'purchaseCount'],
});

export type AppDispatch = typeof store.dispatch;
export const useAppDispatch = useDispatch.withTypes<AppDispatch>();
export const useAppSelector = useSelector.withTypes<RootState>();
