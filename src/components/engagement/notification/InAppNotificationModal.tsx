/*
 * Connects the store's current notification to a full-window layer and draws it as a centered
 * pop-up or a bottom sheet. The outer component reads the store and sends each way out through
 * `close`, which logs an event before it changes the store. The inner one lays out the record,
 * reports presses through its callbacks and takes its motion from `useEntrance`.
 */
import { Animated, ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Svg } from '@/components/common/Svg';
import { Layer } from '@/components/common/sheets/Layer';
import { ANALYTICS_EVENTS } from '@/constants/analyticsEvents';
import { branch } from '@/platform/sdk/branch';
import { showToast } from '@/platform/toast';
import { AnalyticsService } from '@/services/AnalyticsService';
import {
  hideNotification,
  type InAppNotification,
  markAsRead,
  selectCurrentNotification,
  selectShowNotification,
} from '@/store/pushNotifications';
import { useAppDispatch, useAppSelector } from '@/store/store';
import { useTheme } from '@/theme/ThemeContext';
import { Color, Radius, Space } from '@/theme/tokens';
import { Text, TextStyles } from '@/theme/typography';
import { Actions } from './Actions';
import { AutoSizeImage } from './AutoSizeImage';
import { Header } from './Header';
import { useEntrance } from './useEntrance';

/** Shows the store's current notification. Closing it deletes it. */
export function InAppNotificationModal() {
  const isShown = useAppSelector(selectShowNotification);
  const record = useAppSelector(selectCurrentNotification);
  const dispatch = useAppDispatch();
  // A hidden notification is unmounted at once, without a closing animation. Past this line
  // `record` is known to exist, which the handlers below rely on.
  if (!isShown || !record) return null;

  const close = ({ eventName }: { eventName: string }) => {
    // The shallow copy gives analytics an object of its own instead of the one held in the store.
    AnalyticsService.logEvent({ eventName, eventData: { ...record } });
    dispatch(markAsRead(record.id));
    dispatch(hideNotification());
  };
  const dismiss = () => close(ANALYTICS_EVENTS.InApp_Popup_Cross);
  // Closes before opening the link, so that the error toast is not shown behind the notification.
  // `record` still belongs to this render, so its url can be read after the store has changed.
  // Without a url the button only logs and closes.
  const openLink = () => {
    close(ANALYTICS_EVENTS.InApp_Popup_Continue);
    const { url } = record.data;
    if (url) branch.openUrl(url).catch(() => showToast('error', 'Invalid URL'));
  };

  // The key ties the animation state to the record: a notification with another id mounts afresh
  // and replays its entrance, while a change to the same record does not.
  return (
    <Layer isOpen label="Notification" onBack={dismiss}>
      <Notification
        key={record.id}
        record={record}
        onDismiss={dismiss}
        onDecline={() => close(ANALYTICS_EVENTS.InApp_Popup_Discontinue)}
        onOpenLink={openLink}
      />
    </Layer>
  );
}

interface Props {
  record: InAppNotification;
  onDismiss(): void;
  onDecline(): void;
  onOpenLink(): void;
}

function Notification({ record: { body, data }, onDismiss, onDecline, onOpenLink }: Props) {
  const { theme } = useTheme();
  const { top, bottom } = useSafeAreaInsets();
  // Any other value, or none, gives the bottom sheet.
  const isPopUp = data.subType === 'popUp';
  const entrance = useEntrance(isPopUp);
  const { title = '', bottomImage = '', actionBtn1 = '', actionBtn2 = '' } = data;
  // The order here is the order on screen. Buttons with an empty label are dropped, so a record
  // with only `actionBtn2` gets a single primary button, and one with neither gets no action row.
  const actions = [
    { label: actionBtn1, style: 'secondary', onPress: onDecline } as const,
    { label: actionBtn2, style: 'primary', onPress: onOpenLink } as const,
  ].filter(({ label }) => label !== '');

  // A pop-up keeps clear of both safe areas: a top inset of 44 gives a padding of 64. A sheet
  // touches the bottom edge, so its card pads its own content instead, by the inset or
  // `Space.S11`, whichever is larger. The backdrop is positioned absolutely and thus covers the
  // padding too.
  return (
    <View
      style={[
        styles.window,
        { paddingTop: top + MARGIN },
        isPopUp && { justifyContent: 'center', paddingBottom: bottom + MARGIN },
      ]}
    >
      <Animated.View style={[styles.backdrop, entrance.backdrop]} />
      <View style={[styles.frame, isPopUp && { width: '90%' }]}>
        <Animated.View style={[styles.close, !isPopUp && { right: MARGIN }, entrance.close]}>
          <Svg
            icon="x-close"
            stroke={Color.Icon.static['always-white'][theme]}
            onPress={onDismiss}
          />
        </Animated.View>
        <Animated.View
          style={[
            styles.card,
            { backgroundColor: Color.Canvas.alternate[theme] },
            isPopUp ? styles.popUp : { paddingBottom: Math.max(Space.S11, bottom) },
            entrance.card,
          ]}
        >
          <ScrollView style={styles.scroll} contentContainerStyle={styles.content}>
            <Header
              topImage={data.topImage}
              headerBackgroundColor={data.headerBackgroundColor}
              headerBackgroundImage={data.headerBackgroundImage}
            />
            <View style={styles.texts}>
              {title !== '' && (
                <Text defaultStyle={TextStyles.Paragraph.Semibold.XL} style={styles.text}>
                  {title}
                </Text>
              )}
              {body !== '' && (
                <Text defaultStyle={TextStyles.Paragraph.Regular.S} color="dim" style={styles.text}>
                  {body}
                </Text>
              )}
              {bottomImage !== '' && <AutoSizeImage uri={bottomImage} />}
            </View>
          </ScrollView>
          {actions.length > 0 && <Actions actions={actions} />}
        </Animated.View>
      </View>
    </View>
  );
}

const MARGIN = 20;
const GAP = 26;

/**
 * The frame and the card may shrink and the scroll area does not grow. A short notification
 * therefore keeps its natural height, while a long one scrolls with its buttons still in view.
 * Clipping the card keeps the header's pattern inside the rounded corners.
 */
const styles = StyleSheet.create({
  window: { flex: 1, justifyContent: 'flex-end', alignItems: 'center', overflow: 'hidden' },
  backdrop: { ...StyleSheet.absoluteFill, backgroundColor: 'rgba(0, 0, 0, 0.5)' },
  frame: { flexShrink: 1, width: '100%', maxWidth: 480, gap: MARGIN },
  close: { alignSelf: 'flex-end' },
  card: {
    flexShrink: 1,
    gap: GAP,
    paddingBottom: Space.S11,
    borderTopLeftRadius: Radius['2XL'],
    borderTopRightRadius: Radius['2XL'],
    overflow: 'hidden',
  },
  popUp: { borderRadius: Radius['2XL'] },
  scroll: { flexGrow: 0 },
  content: { gap: GAP },
  texts: { alignItems: 'center', gap: 12, paddingHorizontal: Space.S9 },
  text: { textAlign: 'center' },
});
