import {
  createAction,
  createAsyncThunk,
  createSlice,
  type PayloadAction,
  type UnknownAction,
} from '@reduxjs/toolkit';
import { storage } from '@/platform/storage';
import { createQueue } from '@/utils/createQueue';
import { logError } from '@/utils/logError';
import { listOf } from '@/utils/readers';

/** What the push carried. Senders may add keys of their own. */
export interface NotificationData {
  /** A route, or a name that stands for a tab of the home screen. */
  triggerScreen?: string;
  /** "popUp" is a card in the middle; anything else is a sheet from below. */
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

/** A message that the app itself shows, on the screen that it is for. Closing it deletes it. */
export interface InAppNotification {
  id: string;
  title: string;
  body: string;
  data: NotificationData;
  /** It came while the app was not on screen. */
  isBackground: boolean;
  timestamp: string;
  isRead?: boolean;
}

interface PushNotificationsSection {
  /** The newest first. */
  notifications: InAppNotification[];
  showNotification: boolean;
  currentNotification: InAppNotification | null;
}

const initialState: PushNotificationsSection = {
  notifications: [],
  showNotification: false,
  currentNotification: null,
};

export const showNotification = createAction<InAppNotification>('showNotification');
export const hideNotification = createAction('hideNotification');

const hide = (state: PushNotificationsSection) => {
  state.showNotification = false;
  state.currentNotification = null;
};

const section = createSlice({
  name: 'pushNotifications',
  initialState,
  reducers: {
    setNotifications(state, { payload }: PayloadAction<InAppNotification[]>) {
      state.notifications = payload;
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
  section.actions;
const { setNotifications, addNotification } = section.actions;
export const PushNotificationSlice = section.reducer;

interface StateWithNotifications {
  pushNotifications?: PushNotificationsSection;
}

const NONE: InAppNotification[] = [];
export const selectNotifications = ({ pushNotifications }: StateWithNotifications) =>
  pushNotifications?.notifications ?? NONE;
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

/** Each change reads, changes and writes the list as a whole, before the next one begins. */
const next = createQueue();

interface StoreApi {
  dispatch(action: UnknownAction): unknown;
  getState(): unknown;
}

/**
 * Changes the list in the store and on the device. The device may hold more of it: a push can start
 * the app without a screen, and then nobody has loaded the list.
 */
const change = (action: UnknownAction, { dispatch, getState }: StoreApi): Promise<void> =>
  next(async () => {
    const stored = await readList();
    const list = () => selectNotifications(getState() as StateWithNotifications);
    const missing = stored.filter(({ id }) => !list().some((listed) => listed.id === id));
    dispatch(setNotifications([...list(), ...missing]));
    dispatch(action);
    await writeList(list());
  });

export const loadNotificationsFromStorage = createAsyncThunk(
  'loadNotificationsFromStorage',
  (_: undefined, { dispatch }) =>
    next(async () => {
      dispatch(setNotifications(await readList()));
    }),
);

/** Takes in a new arrival. Only what came in the background is written to the device at once. */
export const handlePushNotification = createAsyncThunk(
  'handlePushNotification',
  async (record: InAppNotification, store) => {
    if (record.isBackground) await change(addNotification(record), store);
    else store.dispatch(addNotification(record));
    return record;
  },
);

/** The user has closed it: nothing remains of it. */
export const markAsRead = createAsyncThunk('markAsRead', async (id: string, store) => {
  await change(removeExpiredNotification(id), store);
  return id;
});

export const clearNotifications = createAsyncThunk('clearNotifications', (_: undefined, store) =>
  change(clearAllNotifications(), store),
);
