/*
 * Shows one pinning as a card: the project's name as a link, then its duration, dates, status and
 * manager as pairs of label and value. Everything comes from the record passed in, and the card
 * keeps no state. Pressing the name opens the project's page in the web view screen.
 */
import ChevronRight from 'lucide-react-native/icons/chevron-right';
import { StyleSheet, View } from 'react-native';
import { mainPage } from '@tavreno/common/domain/accounts/SELLER_URLS';
import { PressArea } from '@tavreno/common/ui/buttons/PressArea';
import { Card } from '@tavreno/common/ui/surfaces/Card';
import { RoleText } from '@tavreno/common/ui/text/RoleText';
import { ROLES } from '@tavreno/common/ui/theme/roles';
import { formatDate } from '../../shared/sellerDates';
import { useSellerNavigation } from '../../shared/useSellerNavigation';
import type { PinningRecord } from './npPinnings';
import { PINNING_TEXTS } from './PINNING_TEXTS';

const { ACTIVATION_STATUS, DAYS, DURATION, END_DATE, MANAGED_BY, START_DATE } = PINNING_TEXTS;

/**
 * Looked up by the status exactly as the record spells it, capitals included. A status that isn't
 * listed gives undefined, and Fact then sets no color of its own.
 */
const STATUS_COLORS: Readonly<Record<string, string>> = {
  ACTIVE: ROLES.light.success,
  FAILED: ROLES.light.danger,
  EXPIRED: ROLES.light.danger,
  PENDING: '#946200',
  UPCOMING: '#946200',
};

/**
 * The record counts in seconds and formatDate is given milliseconds, so 86,400 becomes 86,400,000.
 * Only a missing value turns into a dash; 0 is still formatted as a moment in time.
 */
const dayOf = (seconds: number | undefined): string =>
  seconds === undefined ? '-' : formatDate(seconds * 1000);

/**
 * Without a color the style is false, which React Native ignores, so the value keeps the look that
 * RoleText gives it.
 */
const Fact = ({ label, value, color }: { label: string; value: string; color?: string }) => (
  <RoleText tone="quiet">
    {`${label} `}
    <RoleText style={color !== undefined && { color }}>{value}</RoleText>
  </RoleText>
);

/** A project that stands first, has stood there, or will. */
export const PinnedProjectCard = ({ pinning }: { pinning: PinningRecord }) => {
  const navigation = useSellerNavigation();
  const { projectName, status, startDate, endDate, promotedDays, managedBy, canonicalUrl } = pinning;
  // The slash is put in front here, so a canonicalUrl of 'a/b' reaches mainPage as '/a/b'.
  const open = (): void =>
    navigation.navigate('SELLER_WEBVIEW_SCREEN', {
      url: mainPage(`/${canonicalUrl}`),
      useUrl: true,
      title: projectName,
    });
  return (
    <Card style={styles.card} testID="pinnedProject">
      <PressArea onPress={open} role="link" style={styles.head} testID="openPinnedProject">
        <RoleText numberOfLines={2} style={styles.name}>
          {projectName}
        </RoleText>
        <ChevronRight color={ROLES.light.text} size={20} />
      </PressArea>
      <View style={styles.columns}>
        <View style={styles.column}>
          <Fact label={DURATION} value={`${promotedDays} ${DAYS}`} />
          <View style={styles.line} />
          <Fact label={START_DATE} value={dayOf(startDate)} />
        </View>
        <View style={styles.column}>
          <Fact color={STATUS_COLORS[status]} label={`${ACTIVATION_STATUS} :`} value={status} />
          <View style={styles.line} />
          <Fact label={END_DATE} value={dayOf(endDate)} />
        </View>
      </View>
      <Fact label={MANAGED_BY} value={managedBy} />
    </Card>
  );
};

const styles = StyleSheet.create({
  card: { rowGap: 12, marginHorizontal: 16, marginBottom: 12 },
  head: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', minHeight: 32 },
  name: { flexShrink: 1, fontSize: 16, lineHeight: 22, textDecorationLine: 'underline' },
  columns: { flexDirection: 'row' },
  column: { flex: 1, rowGap: 8 },
  line: { height: 1, backgroundColor: ROLES.light.line },
});
