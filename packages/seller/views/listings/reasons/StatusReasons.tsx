/*
 * Draws the choice of reasons that `useStatusReasons` holds, and keeps no state itself. It shows a
 * retry notice, a spinner or the list, depending on what the hook has. Pressing a row hands the
 * reason back through `choose`, which in turn decides whether the text box appears. Below the list
 * come the warnings that fit the status asked for.
 */
import CircleEllipsis from 'lucide-react-native/icons/circle-ellipsis';
import House from 'lucide-react-native/icons/house';
import Info from 'lucide-react-native/icons/info';
import ThumbsDown from 'lucide-react-native/icons/thumbs-down';
import UserRound from 'lucide-react-native/icons/user-round';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { PressArea } from '@tavreno/common/ui/buttons/PressArea';
import { TextBox } from '@tavreno/common/ui/fields/TextBox';
import { Loading } from '@tavreno/common/ui/loaders/Loading';
import { TryAgain } from '@tavreno/common/ui/notices/TryAgain';
import { RoleText } from '@tavreno/common/ui/text/RoleText';
import { ROLES } from '@tavreno/common/ui/theme/roles';
import { SELLER_CONSTANTS } from '../../shared/SELLER_CONSTANTS';
import type { StatusReason } from '../listingActions';
import type { StatusChange } from './StatusChange';
import { REASON_IDS, type ChosenReason } from './useStatusReasons';

const { LISTING_TYPE_ACTIVE, LISTING_TYPE_DELETED } = SELLER_CONSTANTS;

/**
 * A reason whose id isn't listed here gets the thumbs-down in `ReasonRow`.
 */
const ICONS: Readonly<Record<number, typeof House>> = {
  [REASON_IDS.OTHER]: CircleEllipsis,
  [REASON_IDS.RENTED_HERE]: House,
  [REASON_IDS.RENTED_ELSEWHERE]: UserRound,
};

interface ReasonRowProps {
  reason: StatusReason;
  isChosen: boolean;
  /**
   * False leaves the row with its name alone. `StatusReasons` turns the icons on just for
   * deletions.
   */
  hasIcon: boolean;
  onPress: () => void;
}

/**
 * Both the colours and the checked state told to screen readers come from `isChosen`, so the two
 * can't disagree.
 */
const ReasonRow = ({ reason: { id, name }, isChosen, hasIcon, onPress }: ReasonRowProps) => {
  const { accent, text, tint, card, line } = ROLES.light;
  const Icon = ICONS[id] ?? ThumbsDown;
  return (
    <PressArea
      accessibilityRole="radio"
      accessibilityState={{ checked: isChosen }}
      onPress={onPress}
      style={[
        styles.reason,
        { backgroundColor: isChosen ? tint : card, borderColor: isChosen ? accent : line },
      ]}
      testID={`reason-${id}`}
    >
      {hasIcon && <Icon color={isChosen ? accent : text} size={20} />}
      <RoleText style={styles.text} tone={isChosen ? 'accent' : 'text'}>
        {name}
      </RoleText>
    </PressArea>
  );
};

/**
 * Only these three fields are read, so a caller needs no whole `StatusChange` to show the reasons.
 */
type WarnedChange = Pick<StatusChange, 'statusToChange' | 'isDeleteListingWarningVisible' | 'isCommercial'>;

/** What a seller should know before they go on. */
const warningsFor = (
  { statusToChange, isDeleteListingWarningVisible, isCommercial }: WarnedChange,
  needsPackage: boolean,
): readonly string[] => {
  const { DELETE_LISTING_WARNING, PKG_ALREADY, COMM_ALERT_DELETE_MSG, COMM_PAID_ALERT_DELETE_MSG } =
    SELLER_CONSTANTS;
  // Going live has a single possible warning and `needsPackage` alone decides it; the deletion
  // flags play no part.
  if (statusToChange === LISTING_TYPE_ACTIVE) return needsPackage ? [PKG_ALREADY] : [];
  if (statusToChange !== LISTING_TYPE_DELETED) return [];
  // The order here is the order on screen. A commercial deletion with
  // `isDeleteListingWarningVisible` set gives three notes, the general one first, and a deletion
  // with neither flag gives none. The texts serve as React keys below, so they have to differ from
  // one another.
  return [
    ...(isDeleteListingWarningVisible ? [DELETE_LISTING_WARNING] : []),
    ...(isCommercial ? [COMM_ALERT_DELETE_MSG, COMM_PAID_ALERT_DELETE_MSG] : []),
  ];
};

interface StatusReasonsProps {
  change: WarnedChange;
  chosen: ChosenReason;
  /** The listing goes live only with a package. */
  needsPackage?: boolean;
}

/** The reasons to choose from, with room for one's own. */
export const StatusReasons = ({ change, chosen, needsPackage = false }: StatusReasonsProps) => {
  const { reasons, reason, choose, areMissing, load, isOther, text, setText } = chosen;
  // This has to come before the loading check. `areMissing` is true only while there are no
  // reasons, so the spinner would otherwise take the place of the button to try again.
  if (areMissing) return <TryAgain onPress={load} text={SELLER_CONSTANTS.REASONS_MISSING} />;
  if (!reasons.length)
    return (
      <Loading style={styles.loading}>
        <ActivityIndicator color={ROLES.light.accent} />
      </Loading>
    );
  return (
    <View style={styles.content}>
      <View accessibilityRole="radiogroup" style={styles.reasons}>
        {reasons.map((one) => (
          <ReasonRow
            hasIcon={change.statusToChange === LISTING_TYPE_DELETED}
            isChosen={one.id === reason?.id}
            key={one.id}
            onPress={() => choose(one)}
            reason={one}
          />
        ))}
      </View>
      {isOther && (
        <TextBox
          height={72}
          label={SELLER_CONSTANTS.ENTER_REASON_TXT}
          onChangeText={setText}
          testID="reasonText"
          value={text}
        />
      )}
      {warningsFor(change, needsPackage).map((warning) => (
        <View key={warning} style={styles.warning}>
          <Info color={ROLES.light.quiet} size={16} />
          <RoleText kind="note" style={styles.text} tone="quiet">
            {warning}
          </RoleText>
        </View>
      ))}
    </View>
  );
};

const styles = StyleSheet.create({
  loading: { padding: 32 },
  content: { rowGap: 12 },
  reasons: { rowGap: 8 },
  reason: {
    flexDirection: 'row',
    alignItems: 'center',
    columnGap: 12,
    minHeight: 48,
    paddingVertical: 10,
    paddingHorizontal: 12,
    borderWidth: 1,
    borderRadius: 8,
  },
  text: { flex: 1 },
  warning: { flexDirection: 'row', columnGap: 8 },
});
