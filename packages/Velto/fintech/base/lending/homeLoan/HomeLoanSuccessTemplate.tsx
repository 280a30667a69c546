/*
 * Draws a page of thanks from the texts and picture it is given, with further services below and
 * the button for home in the footer. The service rows have two sources: the personal loan, which
 * leaves through an event to the native side, and hooksData, whose entries open through
 * SERVICE_OPENERS by their id. Each press on a row is tracked before anything opens. Where home
 * and back lead is left to the caller.
 */
import BadgeIndianRupee from 'lucide-react-native/icons/badge-indian-rupee';
import ChevronRight from 'lucide-react-native/icons/chevron-right';
import CircleCheck from 'lucide-react-native/icons/circle-check';
import type { LucideIcon } from 'lucide-react-native';
import { StyleSheet, View } from 'react-native';
import { useDispatch } from 'react-redux';
import { NewBridgeModule } from '@tavreno/common/platform/NewBridgeModule';
import { otherServicesStrings as texts } from '@tavreno/common/shared/strings/otherServicesStrings';
import { PressArea } from '@tavreno/common/ui/buttons/PressArea';
import { PrimaryButton } from '@tavreno/common/ui/buttons/PrimaryButton';
import { KitImage, type KitImageSource } from '@tavreno/common/ui/images/KitImage';
import { Screen } from '@tavreno/common/ui/screens/Screen';
import { RoleText } from '@tavreno/common/ui/text/RoleText';
import { WINDOW_WIDTH } from '@tavreno/common/ui/theme/dimensions';
import { ROLES } from '@tavreno/common/ui/theme/roles';
import { SERVICE_OPENERS } from '../../openers';
import { trackEvent } from '../../shared/analytics';
import { useSuiteNavigation } from '../../shared/useSuiteNavigation';
import { HIStrings } from '../services/HIStrings';
import { EA, EC } from './homeLoanEvents';
import type { ServiceHook } from './HomeLoans';

interface HomeLoanSuccessTemplateProps {
  bgImage: KitImageSource;
  /** Services to go on with. One that has no screen in the suite is left out. */
  hooksData: readonly ServiceHook[];
  header: string;
  subHeader: string;
  successMessage: string;
  onGoToHomePressed: () => void;
  onBack: () => void;
  /**
   * Goes into the click events and on to the opener of a service, so both name the same source.
   */
  trackingSource: string;
  /** Offers a personal loan, too. */
  showNewPlHook?: boolean;
}

interface HookRowProps {
  icon: LucideIcon;
  title: string;
  onPress: () => void;
  testID: string;
}

/**
 * Taken from the light roles once, when the module loads, so the rows and icons don't follow a
 * change of theme.
 */
const { accent, card, quiet, success } = ROLES.light;

/**
 * The icon comes as a component, not as an element, so the row can set one size and colour for
 * all. It is renamed to Icon because JSX takes a lower-case tag for a built-in element.
 */
const HookRow = ({ icon: Icon, title, onPress, testID }: HookRowProps) => (
  <PressArea activeOpacity={0.6} onPress={onPress} style={styles.hook} testID={testID}>
    <Icon color={accent} size={24} />
    <RoleText style={styles.hookTitle}>{title}</RoleText>
    <ChevronRight color={quiet} size={18} />
  </PressArea>
);

/** A request was sent. It says so, and what else there is. */
export const HomeLoanSuccessTemplate = ({
  bgImage,
  hooksData,
  header,
  subHeader,
  successMessage,
  onGoToHomePressed,
  onBack,
  trackingSource,
  showNewPlHook = false,
}: HomeLoanSuccessTemplateProps) => {
  const dispatch = useDispatch();
  const navigation = useSuiteNavigation();
  // Filtered before anything is drawn, so that the length counts just the services that can open.
  // Of three services with one known opener, one row is left; with none left and no personal loan,
  // the heading goes too instead of standing over an empty list.
  const hooks = hooksData.filter(({ id }) => SERVICE_OPENERS.has(id));
  // The hook is a fixed word for the personal loan but the shown title for the other services, so
  // a reworded title also changes what the events say.
  const track = (hook: string): void =>
    trackEvent(EC.POST_VELTO_CRF_HOOK, EA.HOOK_CLICKED, { source: trackingSource, hook });

  // The comparison with 0 further down matters: a bare length of 0 would be rendered as a number
  // outside a text element, which React Native refuses.
  return (
    <Screen
      contentStyle={styles.page}
      footer={
        <View style={styles.footer}>
          <PrimaryButton onPress={onGoToHomePressed} testID="home_loan_go_home" title={texts.goToHome} />
        </View>
      }
      onBack={onBack}
      testID="home_loan_success"
      title={texts.homeLoans}
    >
      <KitImage resizeMode="cover" source={bgImage} style={styles.picture} />
      <View style={styles.message}>
        <RoleText kind="title" style={styles.centred}>
          {header}
        </RoleText>
        <View style={styles.subHeader}>
          <CircleCheck color={success} size={20} />
          <RoleText kind="heading">{subHeader}</RoleText>
        </View>
        <RoleText style={styles.centred} tone="quiet">
          {successMessage}
        </RoleText>
      </View>
      {(showNewPlHook || hooks.length > 0) && (
        <View style={styles.hooks}>
          <RoleText kind="heading">{HIStrings.HI_HOOK_TITLE}</RoleText>
          {showNewPlHook && (
            <HookRow
              icon={BadgeIndianRupee}
              onPress={() => {
                // Noted first, because the next call hands over to the native side. This row needs
                // no entry in SERVICE_OPENERS.
                track('personal_loan');
                NewBridgeModule.sendNavigationEvent({ action: 'navigateToPersonalLoans' });
              }}
              testID="personal_loan_hook"
              title={texts.applyPersonalLoan}
            />
          )}
          {hooks.map(({ id, icon, title }) => (
            <HookRow
              key={id}
              icon={icon}
              onPress={() => {
                track(title);
                // The filter has already made sure of an opener, but get may still return
                // undefined by its type, hence the optional call.
                SERVICE_OPENERS.get(id)?.({ navigation, dispatch, source: trackingSource });
              }}
              testID={`service_hook_${id}`}
              title={title}
            />
          ))}
        </View>
      )}
    </Screen>
  );
};

/**
 * The picture keeps a shape of 360 by 200, so a window 411 wide makes it about 228 high. In a row,
 * the title takes the free width and pushes the arrow to the edge, and minHeight lets a long title
 * make the row taller.
 */
const styles = StyleSheet.create({
  page: { backgroundColor: ROLES.light.page },
  picture: { width: WINDOW_WIDTH, height: (WINDOW_WIDTH * 200) / 360 },
  message: {
    alignItems: 'center',
    gap: 6,
    paddingHorizontal: 24,
    paddingVertical: 20,
    backgroundColor: card,
  },
  subHeader: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  centred: { textAlign: 'center' },
  hooks: { gap: 10, padding: 20 },
  hook: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 14,
    minHeight: 56,
    paddingHorizontal: 16,
    borderRadius: 10,
    backgroundColor: card,
  },
  hookTitle: { flex: 1 },
  footer: { paddingHorizontal: 20, paddingVertical: 10 },
});
