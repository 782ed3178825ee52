/*
 * Shows the badge given in the route's parameters, with a button that shares it or leads to where
 * it is earned. Sharing goes in steps: the button sets `isCapturing`, which mounts a `ShareCard`
 * out of sight, and that card calls `share` once it can be captured. `share` takes the image,
 * unmounts the card and passes the image on with a message that contains the user's link.
 */
import { useRoute } from '@react-navigation/native';
import { type RefObject, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { RegularButton } from '@/components/common/buttons/RegularButton';
import { Picture } from '@/components/common/Picture';
import { Screen } from '@/components/common/Screen';
import { ANALYTICS_EVENTS } from '@/constants/analyticsEvents';
import { useIsMounted } from '@/hooks/useIsMounted';
import { useRequest } from '@/hooks/useRequest';
import { Animation } from '@/platform/views/Animation';
import type { RouteOf } from '@/services/routeParams';
import { Space } from '@/theme/tokens';
import { Text, TextStyles } from '@/theme/typography';
import { GENERAL_PROGRAMME } from '../programme/programmes';
import { badgeTarget, openTarget } from './badges';
import { ShareCard } from './ShareCard';
import { captureCard, shareBadge } from './shareBadge';
import { shareMessage } from './shareMessage';

/** One badge: an earned one can be shared, any other leads to where it is earned. */
export function MilestonePreviewScreen() {
  const { params } = useRoute<RouteOf<'MilestonePreviewScreen'>>();
  // Without parameters the texts are empty and the badge counts as unearned, and the button below
  // isn't rendered. The rest, `badge`, carries the other icons and what `badgeTarget` needs.
  const { title = '', description = '', isActive = false, activeIcon, ...badge } = params ?? {};
  // Requested when the screen opens, not when the button is pressed. Until it arrives, `link` is
  // undefined.
  const { data: link } = useRequest(GENERAL_PROGRAMME.fetchLink);
  // True from the press until the image is taken. The button is hidden meanwhile, so a second
  // press can't start another capture.
  const [isCapturing, setIsCapturing] = useState(false);
  const isMounted = useIsMounted();

  // `ShareCard` calls the `share` of the latest render, so a link that arrives while the icon is
  // loading still gets into the message.
  async function share(card: RefObject<View | null>) {
    const image = await captureCard(card);
    // The user may leave during the capture. Then no share dialog should open over another screen.
    if (!isMounted.current) return;
    // Has to follow the capture, since it unmounts the very view that is captured. It also brings
    // the button back, even if there is no image to share.
    setIsCapturing(false);
    if (image) void shareBadge(image, shareMessage(title, link));
  }

  const target = badgeTarget(badge);
  // Keeps the label, the logged values and the action of each case together. An earned badge has
  // no `destination`, and spreading undefined adds nothing to the event's data.
  const button = isActive
    ? { label: 'Share', badge: 'Earned', onPress: () => setIsCapturing(true) }
    : {
        label: 'Proceed',
        badge: 'Yet to earn',
        destination: { screenName: target.screen, segment: target.params },
        onPress: () => openTarget(target),
      };

  return (
    <>
      <Screen hasHeader style={styles.page}>
        {isActive && badge.animationIcon ? (
          <Animation
            source={badge.animationIcon}
            loop={false}
            style={styles.animation}
            fallback={<Picture uri={activeIcon} style={styles.picture} />}
          />
        ) : (
          <Picture uri={isActive ? activeIcon : badge.inActiveIcon} style={styles.picture} />
        )}
        <Text role="heading" defaultStyle={TextStyles.Title['2XS']} style={styles.text}>
          {title}
        </Text>
        <Text defaultStyle={TextStyles.Paragraph.Regular.XS} style={styles.text}>
          {description}
        </Text>
        <View style={styles.action}>
          {params && !isCapturing && (
            <RegularButton
              size="M"
              width="80%"
              label={button.label}
              eventName={ANALYTICS_EVENTS.Milestons_Bage_Page_ActionButton.eventName}
              eventData={{
                type: button.label,
                badge: button.badge,
                name: title,
                description,
                isActive,
                ...button.destination,
              }}
              onPress={button.onPress}
            />
          )}
        </View>
      </Screen>
      {isCapturing && (
        <ShareCard title={title} description={description} icon={activeIcon} onReady={share} />
      )}
    </>
  );
}

const styles = StyleSheet.create({
  page: { alignItems: 'center', justifyContent: 'center', gap: Space.S5, padding: Space.S7 },
  animation: { width: 200, height: 200 },
  picture: { width: 191, height: 191 },
  text: { textAlign: 'center' },
  // Keeps its height while the button is hidden.
  action: { alignItems: 'center', width: '100%', height: 48, marginTop: Space.S7 },
});
