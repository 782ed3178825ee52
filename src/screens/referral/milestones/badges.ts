import { UserService } from '@/api/UserService';
import type { MilestoneBadge } from '@/api/userRecords';
import { isRefusal } from '@/http/HttpError';
import { requireSuccess } from '@/http/requireSuccess';
import { NavigationService } from '@/platform/navigation';
import type { BadgeParams } from '@/services/routeParams';
import { text } from '@/utils/schema';

const LOAD_FAILED = 'Something went wrong';

export const fetchBadges = async () =>
  (await requireSuccess(UserService.getBadgeData(), { fallback: LOAD_FAILED })).data;

/** The server gives a reason only when it refuses. */
export const loadFailure = (error: Error): string =>
  isRefusal(error) ? error.message : LOAD_FAILED;

/** The parameters of the badge's own page. */
export const badgeParams = ({ name, active, action, ...badge }: MilestoneBadge): BadgeParams => ({
  title: name,
  description: badge.description,
  isActive: active,
  activeIcon: badge.activeIcon,
  inActiveIcon: badge.inActiveIcon,
  animationIcon: badge.animationIcon,
  screen: action?.app?.screen,
  segment: text(action?.app?.params?.segment),
});

/** Where the badge can be earned. */
export const badgeTarget = ({ screen, segment }: BadgeParams) => ({
  screen: screen || 'HomeScreen',
  params: { segment: segment ?? '' },
});

/** The server names the screen, so it may be unknown to this version of the app. */
export function openTarget({ screen, params }: ReturnType<typeof badgeTarget>): void {
  NavigationService.navigate(screen, params);
}
