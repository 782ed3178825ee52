/*
 * Draws a drawer of account actions, with two more entries for staff: a server list and the push
 * token. Entries that finish the visit are wrapped in `thenClose`, while the server entry unfolds
 * its list in place. Signing out, deletion and a change of server each ask first, and the work
 * starts from the alert's button.
 */
import { useEffect, useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import type { IconName } from '@/assets/glyphs';
import { Icon } from '@/components/common/Icon';
import { Sheet } from '@/components/common/sheets/Sheet';
import { Touchable } from '@/components/common/Touchable';
import { confirmServerChange, switchServer } from '@/components/staff/switchServer';
import { useAction } from '@/hooks/useAction';
import { ZEF_ENDPOINT } from '@/http/endPoint';
import { NavigationService } from '@/platform/navigation';
import { platformName } from '@/platform/platformName';
import { FirebaseCloudMessagingService } from '@/services/push/FirebaseCloudMessagingService';
import { wipeDevice } from '@/services/session/endSession';
import { LoginService } from '@/services/session/LoginService';
import { STAFF_EMAIL_MARKERS } from '@/settings/company';
import { ENVIRONMENTS, environmentNameOf } from '@/settings/environments';
import { store } from '@/store/store';
import { legacyColors } from '@/theme/palette';
import { Space } from '@/theme/tokens';
import { Text, TextStyles } from '@/theme/typography';
import { confirmDeletion, deleteAccount } from '../deleteAccount';
import { logoutUser } from '../logoutUser';
import { useCopyDetail } from '../useCopyDetail';

/**
 * The parent owns the open state; the drawer only asks for a change through `setDrawerOpen`.
 */
interface Props {
  drawerOpen: boolean;
  setDrawerOpen(isOpen: boolean): void;
}

/**
 * Sets the order of the list. Each name must be a key of `ENVIRONMENTS`, where `Servers` looks up
 * its address.
 */
const SERVERS = ['PROD', 'UAT', 'INDIA'] as const;

const withoutSlash = (url: string) => url.replace(/\/$/, '');

/** A marker that is a whole address stands for that person alone. */
const isStaff = (email = '') =>
  STAFF_EMAIL_MARKERS.some((marker) =>
    marker.startsWith('@') ? email.includes(marker) : email === marker,
  );

/** Leaves the store's cached data in place, unlike the sign-out of the More tab. */
const leave = () => wipeDevice().finally(NavigationService.reset);

/** The older account menu. The More tab has replaced it. */
export function SideDrawerModal({ drawerOpen, setDrawerOpen }: Props) {
  const copy = useCopyDetail({ showsToast: platformName === 'ios' });
  // Read once, on mounting. `changeTo` logs out before it switches, and the staff entries stay in
  // place although the session's email may be gone by then.
  const [email] = useState(() => store.getState().session.session?.email ?? '');
  const [pushToken, setPushToken] = useState('');
  const [showsServers, setShowsServers] = useState(false);
  const close = () => setDrawerOpen(false);

  useEffect(() => {
    // If there is no token, the state stays empty: the entry then shows no second line, and `copy`
    // ignores the press.
    FirebaseCloudMessagingService.getToken().then(setPushToken, () => {});
  }, []);

  // `leave` takes the place of the default end of session. Its `finally` resets navigation even if
  // the wipe fails, and `deleteAccount` logs that failure.
  const [runDeletion] = useAction(() => deleteAccount(leave));
  const [changeTo] = useAction(async (base: string) => {
    // Logging out comes before the switch. If it reports failure, the action ends here with the
    // server unchanged.
    if (await LoginService.logout()) await switchServer(base, close);
  });

  // The action isn't awaited, so the drawer closes while the alert is still waiting for an answer.
  const thenClose = (action: () => void) => () => {
    action();
    close();
  };

  // The menu is itself pressable, so a press on its blank space closes the drawer too. It is kept
  // out of the accessibility tree and the tab order, so that only the entries inside are offered
  // there.
  return (
    <Sheet isOpen={drawerOpen} label="Account" onPressOutside={close} onBack={close}>
      <Pressable accessible={false} tabIndex={-1} onPress={close} style={styles.menu}>
        {platformName === 'ios' && (
          <Entry
            icon="delete-outline"
            label="Delete Account"
            onPress={thenClose(() => confirmDeletion(runDeletion))}
          />
        )}
        <Entry
          icon="logout"
          label="Logout"
          onPress={thenClose(() => logoutUser(NavigationService.reset))}
        />
        {isStaff(email) && (
          <>
            <Entry
              icon="database-outline"
              label={`Server (${environmentNameOf(ZEF_ENDPOINT) ?? withoutSlash(ZEF_ENDPOINT)})`}
              isExpanded={showsServers}
              onPress={() => setShowsServers(!showsServers)}
            />
            {showsServers && <Servers onSelect={changeTo} />}
            <Entry
              icon="code-json"
              label="Push Notification Token"
              detail={pushToken}
              onPress={thenClose(() => copy(pushToken))}
            />
          </>
        )}
      </Pressable>
    </Sheet>
  );
}

function Servers({ onSelect }: { onSelect(base: string): void }) {
  return SERVERS.map((name) => {
    const base = ENVIRONMENTS[name].main;
    // Compares whole strings, including the final slash. On a custom server no row is marked as
    // current, and every row can be chosen.
    const isCurrent = base === ZEF_ENDPOINT;
    return (
      <Touchable
        key={name}
        aria-pressed={isCurrent}
        // Not disabled: phones would pass the press on to the drawer, which closes it.
        onPress={() => isCurrent || confirmServerChange(ZEF_ENDPOINT, name, () => onSelect(base))}
        style={styles.server}
      >
        <Text style={{ color: isCurrent ? legacyColors.primary : 'grey' }}>
          {`${name} (${withoutSlash(base)})`}
        </Text>
      </Touchable>
    );
  });
}

interface EntryProps {
  icon: IconName;
  label: string;
  /**
   * The second line; an empty text leaves it out.
   */
  detail?: string;
  /** Set if the entry opens and closes a list. */
  isExpanded?: boolean;
  onPress(): void;
}

/**
 * False and undefined differ for `isExpanded`: false draws a chevron pointing right, while
 * undefined draws none and marks the entry as a plain button.
 */
function Entry({ icon, label, detail = '', isExpanded, onPress }: EntryProps) {
  return (
    <Touchable aria-expanded={isExpanded} onPress={onPress} style={styles.entry}>
      <Icon name={icon} size={24} color={legacyColors.secondary} />
      <View style={styles.texts}>
        <Text defaultStyle={TextStyles.Paragraph.Medium.S}>{label}</Text>
        {detail !== '' && (
          <Text defaultStyle={TextStyles.Compact.Regular.XS} color="mid">
            {detail}
          </Text>
        )}
      </View>
      {isExpanded !== undefined && (
        <Icon name={isExpanded ? 'chevron-down' : 'chevron-right'} size={24} color="grey" />
      )}
    </Touchable>
  );
}

/**
 * The icon's width in `Entry` plus the gap after it, so that server rows line up with the labels.
 * It has to change together with that icon size.
 */
const ICON_COLUMN = 24 + Space.S6;

const styles = StyleSheet.create({
  menu: { padding: Space.S7, cursor: 'auto' },
  entry: { flexDirection: 'row', alignItems: 'center', gap: Space.S6, paddingVertical: Space.S6 },
  texts: { flex: 1, gap: Space.S2 },
  server: { paddingVertical: Space.S5, paddingLeft: ICON_COLUMN },
});
