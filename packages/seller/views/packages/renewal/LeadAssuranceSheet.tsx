/*
 * Explains the promise of enquiries in an introduction and three numbered rows, with a zigzag line
 * between them, and ends in a button that hands control back to the parent. The texts come from
 * one list of constants that is taken apart by position. An event with the place of opening is
 * sent when the content mounts, not when the button is pressed.
 */
import { useEffect, useEffectEvent } from 'react';
import TrendingUp from 'lucide-react-native/icons/trending-up';
import UserCheck from 'lucide-react-native/icons/user-check';
import Users from 'lucide-react-native/icons/users';
import { StyleSheet, View } from 'react-native';
import Svg, { Path } from 'react-native-svg';
import { PrimaryButton } from '@tavreno/common/ui/buttons/PrimaryButton';
import { RoleText } from '@tavreno/common/ui/text/RoleText';
import { ROLES } from '@tavreno/common/ui/theme/roles';
import { trackEvent } from '../../shared/analytics';
import { SELLER_CONSTANTS } from '../../shared/SELLER_CONSTANTS';
import { SELLER_TEST_IDS } from '../../shared/SELLER_TEST_IDS';
import { Analytics, EC } from '../../shared/sellerEvents';

const { LEAD_ASSURANCE_INFOS, LEAD_ASSURANCE_UPGRADE_NOW, LEARN_MORE } = SELLER_CONSTANTS;
const { LEAD_ASSURANCE_BANNER_LEARN_MORE } = Analytics.EVENT_ACTION;

/**
 * Position decides the use: the first three texts become rows and the fourth the introduction. A
 * new order in the constant would put texts beside the wrong icons.
 */
const [MORE_LEADS, THIRTY_PLUS, VERIFIED, INTRODUCTION] = LEAD_ASSURANCE_INFOS;
/**
 * The text is also the React key of its row, so the three must differ. The number in the badge is
 * the place here plus one.
 */
const ROWS = [
  { Icon: TrendingUp, text: MORE_LEADS },
  { Icon: Users, text: THIRTY_PLUS },
  { Icon: UserCheck, text: VERIFIED },
];

/**
 * Height of a tooth and half its width. Eighty teeth of 16 make 1280, the same as the 160 * TOOTH
 * given to the Svg.
 */
const TOOTH = 8;
/** Longer than any phone is wide. */
const ZIGZAG = `M0 ${TOOTH}${`l${TOOTH} -${TOOTH}l${TOOTH} ${TOOTH}`.repeat(80)}`;

/**
 * The extra 2 in height and the shift of 1 leave room for the stroke at the tips, which would
 * otherwise be cut. The negative margin undoes the padding of the content, and the hidden overflow
 * trims the line to the sheet.
 */
const Divider = () => (
  <View style={styles.divider}>
    <Svg height={TOOTH + 2} width={160 * TOOTH}>
      <Path d={ZIGZAG} fill="none" stroke={ROLES.light.line} strokeWidth={1.5} y={1} />
    </Svg>
  </View>
);

interface LeadAssuranceSheetProps {
  onContinueClick: () => void;
  /** Where it was opened, for events. */
  label: string;
  /**
   * Spread after source, so a source in here replaces the label.
   */
  eventLable?: Readonly<Record<string, unknown>>;
}

/** What a sheet holds that says which enquiries a package promises. */
export const LeadAssuranceSheet = ({ onContinueClick, label, eventLable }: LeadAssuranceSheetProps) => {
  // An effect event sees the latest eventLable without being a dependency. A parent that builds a
  // new object on each render therefore doesn't send the event again; only a new label does.
  const tell = useEffectEvent((source: string) =>
    trackEvent(EC.OWNER_PAYMENT, LEAD_ASSURANCE_BANNER_LEARN_MORE, { source, ...eventLable }),
  );
  useEffect(() => tell(label), [label]);
  return (
    <View style={styles.content} testID="leadAssurance">
      <RoleText kind="title">{LEARN_MORE}</RoleText>
      <RoleText tone="quiet">{INTRODUCTION}</RoleText>
      <Divider />
      {ROWS.map(({ Icon, text }, index) => (
        <View key={text} style={styles.row}>
          <View>
            <Icon color={ROLES.light.accent} size={32} strokeWidth={1.6} />
            <View style={styles.badge}>
              <RoleText kind="note" maxFontSizeMultiplier={1} style={styles.number}>
                {index + 1}
              </RoleText>
            </View>
          </View>
          <RoleText style={styles.text}>{text}</RoleText>
        </View>
      ))}
      <PrimaryButton
        onPress={onContinueClick}
        testID={SELLER_TEST_IDS.LEAD_ASSURANCE_UPGRADE_NOW}
        title={LEAD_ASSURANCE_UPGRADE_NOW}
      />
    </View>
  );
};

const styles = StyleSheet.create({
  content: { rowGap: 16, padding: 24, paddingTop: 32 },
  divider: { marginHorizontal: -24, overflow: 'hidden' },
  row: { flexDirection: 'row', alignItems: 'center', columnGap: 20 },
  badge: {
    position: 'absolute',
    right: -8,
    bottom: -4,
    width: 20,
    height: 14,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 7,
    backgroundColor: ROLES.light.accent,
  },
  number: { fontSize: 10, lineHeight: 12, color: ROLES.light.card },
  text: { flex: 1 },
});
