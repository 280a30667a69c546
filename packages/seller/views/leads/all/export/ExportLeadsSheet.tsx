/*
 * Lets a seller take leads along from a sheet, either by e-mail or as a saved file. The choices
 * live in useExportChoices and are drawn by ExportForm, while the two buttons in the footer read
 * the same choices when pressed. Mail goes out as a dispatched emailLead; the file is fetched
 * directly through downloadLeadsFromURL, and its outcome reaches the caller through tell. Both
 * ways record an analytics event first and then hand their work to sheet.close as a callback.
 */
import Download from 'lucide-react-native/icons/download';
import { StyleSheet, View } from 'react-native';
import { PressArea } from '@tavreno/common/ui/buttons/PressArea';
import { PrimaryButton } from '@tavreno/common/ui/buttons/PrimaryButton';
import { Sheet } from '@tavreno/common/ui/sheets/Sheet';
import type { SheetState } from '@tavreno/common/ui/sheets/useSheet';
import { RoleText } from '@tavreno/common/ui/text/RoleText';
import { ROLES } from '@tavreno/common/ui/theme/roles';
import { trackEvent } from '../../../shared/analytics';
import { Analytics } from '../../../shared/sellerEvents';
import { useSellerDispatch } from '../../../shared/state/useSellerDispatch';
import { useSellerSelector } from '../../../shared/state/useSellerSelector';
import { UserSelectors } from '../../../shared/UserSelectors';
import { LEADS } from '../../LEADS';
import { AddressField } from './AddressField';
import { emailLead } from './emailLeadsActions';
import { EXPORT } from './EXPORT';
import { ExportForm } from './ExportForm';
import { downloadedPeriod, getDiffOfNumberOfDays, isPeriodComplete, periodLabel } from './exportPeriod';
import { downloadLeadsFromURL, type ToldOfFile } from './saveFile';
import { useExportChoices, type ExportChoices } from './useExportChoices';

const { EVENT_CATEGORY, EVENT_ACTION } = Analytics;
/** Days. */
const LONGEST = 31;
/**
 * Stands in for an empty choice of services in a download. A mail has no such fallback, so its
 * button stays disabled until a service is chosen.
 */
const ALL_SERVICES = 'buy,rent,pg';

interface ExportLeadsSheetProps {
  sheet: SheetState;
  /** What the list shows. */
  initial: Pick<ExportChoices, 'category' | 'services'>;
  tell: ToldOfFile;
}

/**
 * Kept apart from ExportLeadsSheet so that its hooks exist only while the sheet isn't closed.
 * Mounting it anew is what resets the choices to initial; state held in the outer component would
 * outlive a closing.
 */
const OpenSheet = ({ sheet, initial, tell }: ExportLeadsSheetProps) => {
  const dispatch = useSellerDispatch();
  const token = useSellerSelector(UserSelectors.getLoginAuthToken) ?? '';
  const form = useExportChoices(initial);
  const { choices, hasAddress, mailOf } = form;
  const { category, services, span, project } = choices;
  const isComplete = isPeriodComplete(span);

  const track = (channel: 'email' | 'download'): void =>
    trackEvent(EVENT_CATEGORY.LEADS_TAB, EVENT_ACTION.EXPORT_REQUESTED, {
      date_range: periodLabel(span),
      channel,
    });
  // mailOf leaves out category_types, so it is added here. The request is built before the sheet
  // closes and thus holds the choices as they were at the press.
  const mail = (): void => {
    track('email');
    const asked = { ...mailOf(), category_types: category };
    sheet.close('button', () => dispatch(emailLead(asked)));
  };
  const download = (): void => {
    const days = downloadedPeriod(span);
    // The difference doesn't count the first day: 2025-05-01 to 2025-05-31 gives 30 and passes. A
    // longer span returns before the event is tracked and before the sheet closes, so the seller
    // can choose other days right away.
    if (getDiffOfNumberOfDays(days.start_time, days.end_time) > LONGEST)
      return tell(LEADS.LESS_THAN_ONE_MONTH);
    track('download');
    // Services are joined by commas, so a choice of buy and rent becomes "buy,rent", and an empty
    // choice becomes ALL_SERVICES. An empty project spreads nothing, which leaves project_id out
    // of the query altogether.
    const query = {
      ...days,
      service_types: services.join(',') || ALL_SERVICES,
      property_category_id: category,
      ...(project && { project_id: project }),
    };
    sheet.close('button', () => void downloadLeadsFromURL(query, token, tell));
  };
  const renderButtons = () => (
    <View style={styles.buttons}>
      <PressArea
        accessibilityState={{ disabled: !isComplete }}
        disabled={!isComplete}
        onPress={download}
        style={[styles.download, !isComplete && styles.missing]}
        testID="downloadLeads"
      >
        <Download color={ROLES.light.accent} size={18} />
        <RoleText kind="button" tone="accent">
          {EXPORT.DOWNLOAD_BUTTON}
        </RoleText>
      </PressArea>
      <View style={styles.mail}>
        <PrimaryButton
          disabled={!isComplete || !hasAddress || !services.length}
          onPress={mail}
          testID="mailLeads"
          title="E-mail"
        />
      </View>
    </View>
  );
  return (
    <Sheet avoidsKeyboard footer={renderButtons()} sheet={sheet}>
      <View style={styles.content} testID="exportLeads">
        <RoleText kind="heading">{EXPORT.EXPORT_TITLE}</RoleText>
        {!hasAddress && <AddressField />}
        <ExportForm {...form} noProject={EXPORT.ALL_PROJECTS} />
      </View>
    </Sheet>
  );
};

/** Takes leads along, by e-mail or as a file. Each time that it opens it begins with what the list shows. */
export const ExportLeadsSheet = (props: ExportLeadsSheetProps) =>
  props.sheet.phase !== 'closed' && <OpenSheet {...props} />;

const styles = StyleSheet.create({
  content: { rowGap: 24, padding: 16, paddingBottom: 8 },
  buttons: { flexDirection: 'row', columnGap: 12, padding: 16, paddingTop: 12 },
  download: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    columnGap: 8,
    height: 48,
    borderWidth: 1,
    borderRadius: 8,
    borderColor: ROLES.light.accent,
  },
  missing: { opacity: 0.4 },
  mail: { flex: 1 },
});
