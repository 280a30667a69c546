/*
 * Shows the form that asks for a service, a city, a locality and a phone number, and then opens a
 * web page of insights. useInsightsForm holds the answers and their errors, while this component
 * handles the press, the wait and the navigation. A valid press is tracked, dispatched to the CRM
 * and followed by a timer, which opens the page if the form is still in front. The button stays
 * busy from the press until the opened page reports that it has mounted.
 */
import X from 'lucide-react-native/icons/x';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { backPress } from '@tavreno/common/frame/navigation/backPress';
import { APP_CONSTANTS } from '@tavreno/common/shared/constants/APP_CONSTANTS';
import { otherServicesStrings } from '@tavreno/common/shared/strings/otherServicesStrings';
import { PressArea } from '@tavreno/common/ui/buttons/PressArea';
import { PrimaryButton } from '@tavreno/common/ui/buttons/PrimaryButton';
import { LoginInputBox } from '@tavreno/common/ui/fields/login/LoginInputBox';
import { COMMON_ICONS } from '@tavreno/common/ui/images/COMMON_ICONS';
import { KitImage } from '@tavreno/common/ui/images/KitImage';
import { Screen } from '@tavreno/common/ui/screens/Screen';
import { HighlightedText } from '@tavreno/common/ui/text/HighlightedText';
import { RoleText } from '@tavreno/common/ui/text/RoleText';
import { COLORS } from '@tavreno/common/ui/theme/COLORS';
import { ROLES, TEXT_STYLES } from '@tavreno/common/ui/theme/roles';
import { inputs, insightsInfo } from '../../accounts/owner/landingTexts';
import { trackEvent } from '../../shared/analytics';
import { setInsightPageOpenedState } from '../../shared/configReducer';
import { PressableFloatingField } from '../../shared/PressableFloatingField';
import { SCREENS } from '../../shared/SCREENS';
import { SELLER_CONSTANTS } from '../../shared/SELLER_CONSTANTS';
import { SELLER_URLS } from '../../shared/SELLER_URLS';
import { EA, EC } from '../../shared/sellerEvents';
import { useSellerDispatch } from '../../shared/state/useSellerDispatch';
import { useSellerNavigation } from '../../shared/useSellerNavigation';
import { hitTeleCrmEventInsights } from '../requests/teleCrmActions';
import { InsightsLookingToGroup } from './InsightsLookingToGroup';
import { insightsUrl } from './insightsUrl';
import { useInsightsForm } from './useInsightsForm';

interface OwnerInsightsFormProps {
  insightsPageImageUrl?: string;
  insightsPageText1: string;
  insightsPageText2: string;
}

const { ENTER_PROPERTY_LOCALITY, LOOKING_TO, SEARCH_CITY } = APP_CONSTANTS;
const { SERVICE_BUY, SERVICE_RENT } = SELLER_CONSTANTS;
const { pp: PRIVACY, terms_use: TERMS, tnc_pp_for_insight: CONSENT } = otherServicesStrings;

/**
 * The ids become `lookingTo` in the form and go from there into the address as `serviceType`.
 */
const SERVICES = [
  { id: SERVICE_RENT, title: 'Rent out' },
  { id: SERVICE_BUY, title: 'Sell' },
] as const;

/** From the press to the page, in milliseconds. Whoever presses twice gets one. */
const PAUSE = 800;

/** Asks where a property is, and opens what the web site knows of homes there. */
export const OwnerInsightsForm = ({
  insightsPageImageUrl,
  insightsPageText1,
  insightsPageText2,
}: OwnerInsightsFormProps) => {
  const dispatch = useSellerDispatch();
  const navigation = useSellerNavigation();
  // `told` gathers the handlers through which the fields report to the hook.
  const { form, errors, label, isFormValid, ...told } = useInsightsForm();
  // True from an accepted press until endWait. It shows the button as busy and turns further
  // presses away.
  const [isApiUsing, setApiUsing] = useState(false);
  // Kept in a ref because the timer has to be reachable when the component goes away, and changing
  // it needs no new render.
  const pause = useRef<ReturnType<typeof setTimeout>>(undefined);

  // Without clearing the timer, openPage would still run after the form has been closed.
  const leave = useEffectEvent(() => {
    clearTimeout(pause.current);
    dispatch(setInsightPageOpenedState(false));
  });
  // The effect does nothing on mount. Its cleanup runs leave on unmount, and the effect event lets
  // it keep an empty dependency list.
  useEffect(() => () => leave(), []);

  const openPage = (): void => {
    // Handed to the opened page as `onScreenMount`, so the button is free again for whoever comes
    // back to the form.
    const endWait = (): void => setApiUsing(false);
    // They have opened something else meanwhile.
    if (!navigation.isFocused()) return endWait();
    // The timer holds the openPage of the render in which the press came. The address is therefore
    // built from the same answers that were sent to the CRM, even if a field changes during the
    // pause.
    return navigation.navigate('PROPERTY_INSIGHTS_WEBVIEW', {
      url: insightsUrl(form),
      source: '',
      screenName: SCREENS.INSIGHTS_SCREEN,
      formData: form,
      onScreenMount: endWait,
    });
  };
  const handlePress = (): void => {
    // The button is disabled for an invalid form as well, but the check here keeps the rule with
    // the action: nothing is tracked, sent or opened for incomplete answers.
    if (isApiUsing || !isFormValid) return;
    setApiUsing(true);
    trackEvent(EC.PROPERTY_INSIGHTS, EA.CLICKED, label);
    dispatch(hitTeleCrmEventInsights(form));
    // The request has been dispatched by now. The page waits for the pause alone, not for an
    // answer.
    pause.current = setTimeout(openPage, PAUSE);
  };

  // Only TERMS and PRIVACY are highlighted in the consent text, so a word that isn't TERMS counts
  // as PRIVACY. The word also becomes the title of the page that opens.
  const read = (word: string): void => {
    const isTerms = word === TERMS;
    trackEvent(isTerms ? EC.TERMS : EC.POLICY, EA.VIEWED, label);
    const url = isTerms ? SELLER_URLS.termAndConditionUrl : SELLER_URLS.privacyPolicyUrl;
    navigation.navigate('TNC_AND_PP_SCREEN', { url, title: word });
  };

  // The close button and the screen's own back action share backPress, so both leave in the same
  // way. The locality field shows `name`, or `full_name` where there is none: a place with just
  // the full name "Baner, Pune" shows that.
  return (
    <Screen
      contentStyle={styles.page}
      header={
        <View style={styles.bar}>
          <KitImage
            accessibilityLabel="Tavreno"
            resizeMode="contain"
            source={COMMON_ICONS.TavrenoIcon}
            style={styles.logo}
          />
          <PressArea
            accessibilityLabel="Close"
            hitSlop={8}
            onPress={() => backPress(navigation)}
            style={styles.close}
            testID="insightsClose"
          >
            <X color={ROLES.light.text} size={18} />
          </PressArea>
        </View>
      }
      onBack={() => backPress(navigation)}
      testID="insightsForm"
    >
      <RoleText kind="title">{insightsPageText1}</RoleText>
      <RoleText tone="quiet">{insightsPageText2}</RoleText>
      {insightsPageImageUrl ? (
        <KitImage resizeMode="contain" source={insightsPageImageUrl} style={styles.image} />
      ) : null}
      <View style={styles.form}>
        <InsightsLookingToGroup
          error={errors.lookingTo}
          onPress={told.onLookingToPress}
          service={form.lookingTo}
          serviceList={SERVICES}
          title={LOOKING_TO}
        />
        <PressableFloatingField
          error={errors.city}
          onPress={told.handleCitySelect}
          placeholder={SEARCH_CITY}
          testID="insightsCity"
          value={form.city.name}
        />
        <PressableFloatingField
          error={errors.locality}
          onPress={told.handleLocalitySelect}
          placeholder={ENTER_PROPERTY_LOCALITY}
          testID="insightsLocality"
          value={form.locality.name || form.locality.full_name}
        />
        <LoginInputBox
          countryCode={form.countryCodeConfig.country_code}
          countryCodeVisible
          errorText={inputs.num.errt}
          fullScreenCountryCode
          onChangeText={told.onChangeText}
          onCountryCodeChange={told.onCountryCodeChange}
          placeholder={inputs.num.plc}
          resourceId="insightsPhone"
          type="tel"
          value={form.phone}
        />
        <HighlightedText
          highlightStyle={styles.link}
          onHighlightedTextPress={read}
          style={styles.consent}
          text={CONSENT}
          wordsToHighlight={[TERMS, PRIVACY]}
        />
        <PrimaryButton
          disabled={!isFormValid}
          isBusy={isApiUsing}
          onPress={handlePress}
          testID="viewInsights"
          title={insightsInfo.viewInsights}
        />
      </View>
    </Screen>
  );
};

/**
 * Bar and page share one background, so the header runs into the content. The close button is a
 * circle, its radius of 16 being half of 32, and its hitSlop of 8 on each side makes 48 to press.
 */
const styles = StyleSheet.create({
  page: { rowGap: 6, paddingHorizontal: 16, paddingTop: 12, backgroundColor: COLORS.lightpink4 },
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    height: 56,
    paddingHorizontal: 16,
    backgroundColor: COLORS.lightpink4,
  },
  logo: { width: 32, height: 32 },
  close: {
    width: 32,
    height: 32,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 16,
    backgroundColor: ROLES.light.card,
  },
  image: { width: '100%', height: 130, marginTop: 8 },
  form: { rowGap: 10, marginTop: 10, padding: 16, borderRadius: 16, backgroundColor: ROLES.light.card },
  consent: { ...TEXT_STYLES.note, color: ROLES.light.quiet },
  link: { color: ROLES.light.accent, textDecorationLine: 'underline' },
});
