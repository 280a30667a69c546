/*
 * Gives package cards and pinning cards the same outer shape: title, optional button, divider, the
 * caller's rows, then renewal and call request. The caller decides what stands inside and what the
 * top button does. What follows from the record is settled here: usePackageRequests supplies the
 * handlers and tells whether a call was already asked for, and the status decides on the dimmed
 * title and the renew button.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { ActionButton } from '@tavreno/common/ui/buttons/ActionButton';
import { RoleText } from '@tavreno/common/ui/text/RoleText';
import { ROLES, TEXT_STYLES } from '@tavreno/common/ui/theme/roles';
import { SELLER_CONSTANTS } from '../../shared/SELLER_CONSTANTS';
import { CallbackCtaRow } from '../renewal/CallbackCtaRow';
import { MY_PACKAGES_TEXTS } from './MY_PACKAGES_TEXTS';
import type { PackageRecord } from './myPackages';
import { usePackageRequests } from './usePackageRequests';

const { PACKAGE_STATUS_EXPIRED, PACKAGE_STATUS_UPCOMING } = SELLER_CONSTANTS;

/**
 * Takes the whole record and not just its status, because the requests differ by kind: a package
 * is renewed by its slot, pinnings by their order.
 */
interface PackageFrameProps {
  record: PackageRecord;
  title: string;
  /** What can be done with it right now. */
  action?: { title: string; onPress: () => void; testID: string };
  /**
   * Rows stacked with a gap of 8, so they need no margins of their own.
   */
  children: ReactNode;
}

/** The card of a bought package: its name, what there is to tell, and how it goes on. */
export const PackageFrame = ({ record, title, action, children }: PackageFrameProps) => {
  // A call request belongs to what the record stands for and not to this card: after a press on
  // one card, another card of the same slot stops offering the call too.
  const { isCallRequested, renew, askForCall } = usePackageRequests(record);
  // Renewal is offered for live and expired records but not for upcoming ones. The callback row is
  // there for every status and gets isCallRequested to know how to show itself.
  return (
    <View style={styles.card} testID="packageCard">
      <View style={styles.header}>
        <RoleText
          kind="heading"
          style={[styles.title, record.status === PACKAGE_STATUS_EXPIRED && styles.over]}
        >
          {title}
        </RoleText>
        {action && (
          <ActionButton
            backgroundColor={ROLES.light.tint}
            containerStyle={styles.action}
            onPress={action.onPress}
            testID={action.testID}
            title={action.title}
            titleColor={ROLES.light.accent}
            titleStyle={styles.actionTitle}
          />
        )}
      </View>
      <View style={styles.divider} />
      <View style={styles.facts}>{children}</View>
      {record.status !== PACKAGE_STATUS_UPCOMING && (
        <ActionButton
          backgroundColor={ROLES.light.tint}
          containerStyle={styles.renew}
          onPress={renew}
          testID="renewPackage"
          title={MY_PACKAGES_TEXTS.RENEW}
          titleColor={ROLES.light.accent}
          titleStyle={TEXT_STYLES.button}
        />
      )}
      <CallbackCtaRow isCallbackRequested={isCallRequested} isSeparated={false} onPress={askForCall} />
    </View>
  );
};

const styles = StyleSheet.create({
  card: {
    marginHorizontal: 16,
    marginBottom: 12,
    paddingTop: 16,
    paddingHorizontal: 16,
    borderRadius: 10,
    backgroundColor: ROLES.light.card,
  },
  // Where both have no room in a line, the button stands below the title.
  header: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 12, minHeight: 36 },
  over: { opacity: 0.6 },
  title: { flexGrow: 1, flexShrink: 1 },
  action: { height: 36, paddingHorizontal: 14, borderRadius: 8 },
  actionTitle: { ...TEXT_STYLES.body, ...TEXT_STYLES.button, fontSize: 14 },
  divider: { height: 1, marginVertical: 12, backgroundColor: ROLES.light.line },
  facts: { rowGap: 8 },
  renew: { height: 44, marginTop: 16, borderRadius: 8 },
});
