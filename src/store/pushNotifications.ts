import {
  createAction,
  createAsyncThunk,
  createSlice,
  type PayloadAction,
  type UnknownAction,
} from '@reduxjs/toolkit';
import { watchSignOut } from '@/http/signOutWatch';
import { storage } from '@/platform/storage';
import { createQueue } from '@/utils/createQueue';
import { logError } from '@/utils/logError';
import { listOf } from '@/utils/readers';

/** The push's data payload. Senders may add custom keys. */
export interface NotificationData {
  /** A route name, or an alias for a tab of the home screen. */
  triggerScreen?: string;
  /** "popUp" is a centered card; anything else is a bottom sheet. */
  subType?: string;
  title?: string;
  body?: string;
  /** The labels of the two buttons. The second one opens the link. */
  actionBtn1?: string;
  actionBtn2?: string;
  url?: string;
  headerBackgroundColor?: string;
  headerBackgroundImage?: string;
  topImage?: string;
  bottomImage?: string;
  frequency?: { displayCount?: number; lastDisplayed?: string };
  [key: string]: unknown;
}

/** A notification that the app renders on its trigger screen. Closing it deletes it. */
export interface InAppNotification {
  id: string;
  title: string;
  body: string;
  data: NotificationData;
  /** Received while the app was in the background. */
  isBackground: boolean;
  timestamp: string;
  isRead?: boolean;
}

interface PushNotificationsState {
  /** The newest first. */
  notifications: InAppNotification[];
  showNotification: boolean;
  currentNotification: InAppNotification | null;
}

const initialState: PushNotificationsState = {
  notifications: [],
  showNotification: false,
  currentNotification: null,
};

export const showNotification = createAction<InAppNotification>('showNotification');
export const hideNotification = createAction('hideNotification');

const hide = (state: PushNotificationsState) => {
  state.showNotification = false;
  state.currentNotification = null;
};

const slice = createSlice({
  name: 'pushNotifications',
  initialState,
  reducers: {
    addStoredNotifications({ notifications }, { payload }: PayloadAction<InAppNotification[]>) {
      const listed = new Set(notifications.map(({ id }) => id));
      notifications.push(...payload.filter(({ id }) => !listed.has(id)));
    },
    addNotification(state, { payload }: PayloadAction<InAppNotification>) {
      if (!state.notifications.some(({ id }) => id === payload.id)) {
        state.notifications.unshift(payload);
      }
    },
    removeExpiredNotification(state, { payload }: PayloadAction<string>) {
      state.notifications = state.notifications.filter(({ id }) => id !== payload);
      if (state.currentNotification?.id === payload) hide(state);
    },
    clearAllNotifications: () => initialState,
    updateNotificationDisplayCount(
      state,
      { payload }: PayloadAction<{ id: string; timestamp: string }>,
    ) {
      const frequency = state.notifications.find(({ id }) => id === payload.id)?.data.frequency;
      if (!frequency) return;
      frequency.displayCount = (frequency.displayCount ?? 0) + 1;
      frequency.lastDisplayed = payload.timestamp;
    },
  },
  extraReducers: (builder) =>
    builder
      .addCase(showNotification, (state, { payload }) => {
        state.showNotification = true;
        state.currentNotification = payload;
      })
      .addCase(hideNotification, hide),
});

export const { removeExpiredNotification, clearAllNotifications, updateNotificationDisplayCount } =
  slice.actions;
const { addStoredNotifications, addNotification } = slice.actions;
export const PushNotificationSlice = slice.reducer;

interface StateWithNotifications {
  pushNotifications?: PushNotificationsState;
}

const NO_NOTIFICATIONS: InAppNotification[] = [];
export const selectNotifications = ({ pushNotifications }: StateWithNotifications) =>
  pushNotifications?.notifications ?? NO_NOTIFICATIONS;
export const getAllNotifications = selectNotifications;
export const selectUnreadCount = (state: StateWithNotifications) =>
  selectNotifications(state).length;
export const selectShowNotification = ({ pushNotifications }: StateWithNotifications) =>
  pushNotifications?.showNotification ?? false;
export const selectCurrentNotification = ({ pushNotifications }: StateWithNotifications) =>
  pushNotifications?.currentNotification ?? null;

const KEY = 'push-notifications';

async function readList(): Promise<InAppNotification[]> {
  try {
    return listOf<InAppNotification>(JSON.parse((await storage.getItem(KEY)) ?? '[]'));
  } catch (error) {
    logError('Error loading notifications:', error);
    return [];
  }
}

async function writeList(list: readonly InAppNotification[]): Promise<void> {
  try {
    await storage.setItem(KEY, JSON.stringify(list));
  } catch (error) {
    logError('Error saving notifications:', error);
  }
}

/** Serializes the read-modify-write updates of the stored list. */
const enqueue = createQueue();

interface StoreApi {
  dispatch(action: UnknownAction): unknown;
  getState(): unknown;
}

/**
 * Updates the list in the store and in storage. Merges in the stored list first: pushes may come before
 * it has been loaded. A sign-out deletes both lists.
 */
function updateList({ dispatch, getState }: StoreApi, action?: UnknownAction): Promise<void> {
  const hasSignedOut = watchSignOut();
  return enqueue(async () => {
    const stored = await readList();
    if (hasSignedOut()) return;
    dispatch(addStoredNotifications(stored));
    if (!action) return;
    dispatch(action);
    await writeList(selectNotifications(getState() as StateWithNotifications));
  });
}

export const loadNotificationsFromStorage = createAsyncThunk(
  'loadNotificationsFromStorage',
  (_: undefined, store) => updateList(store),
);

/** Adds a received notification. Only background ones are persisted immediately. */
export const handlePushNotification = createAsyncThunk(
  'handlePushNotification',
  async (record: InAppNotification, store) => {
    if (record.isBackground) await updateList(store, addNotification(record));
    else store.dispatch(addNotification(record));
    return record;
  },
);

/** Deletes a notification that the user has closed. */
export const markAsRead = createAsyncThunk('markAsRead', async (id: string, store) => {
  await updateList(store, removeExpiredNotification(id));
  return id;
});

export const clearNotifications = createAsyncThunk('clearNotifications', (_: undefined, store) =>
  updateList(store, clearAllNotifications()),
);
