import { useEffect, useEffectEvent, useRef, useState } from 'react';
import type { NavigationProp, ParamListBase } from '@react-navigation/native';
import {
  KeyboardAvoidingView,
  ScrollView,
  StyleSheet,
  View,
  type NativeScrollEvent,
  type NativeSyntheticEvent,
} from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useFocusedBack } from '@tavreno/common/frame/navigation/useFocusedBack';
import { leaveScreen } from '@tavreno/common/frame/start/BackHandlerWrapper';
import { ActionButton } from '@tavreno/common/ui/buttons/ActionButton';
import { FocusAwareStatusBar } from '@tavreno/common/ui/headers/FocusAwareStatusBar';
import { KitImage } from '@tavreno/common/ui/images/KitImage';
import { useRevealedField } from '@tavreno/common/ui/screens/useRevealedField';
import { COLORS } from '@tavreno/common/ui/theme/COLORS';
import { ROLES, TEXT_STYLES } from '@tavreno/common/ui/theme/roles';
import { trackEvent } from '../../shared/analytics';
import { ConfigSelectors, setInsightPageOpenedState } from '../../shared/configReducer';
import { getSellerNavigator } from '../../shared/getSellerNavigator';
import { SELLER_CONSTANTS } from '../../shared/SELLER_CONSTANTS';
import { EA, EC } from '../../shared/sellerEvents';
import { sendGAForOwnerType } from '../../shared/sendGAForOwnerType';
import { useSellerDispatch } from '../../shared/state/useSellerDispatch';
import { useSellerSelector } from '../../shared/state/useSellerSelector';
import { storeGetState } from '../../shared/storeHolder';
import { UserSelectors } from '../../shared/UserSelectors';
import { PreLoginSelectors } from '../ownerPreLogin';
import { setpreLoginInfoProfile, toggleNewLoginForm, toggleSkipTruCaller } from '../preLoginActions';
import { BrokerPhoneForm } from './BrokerPhoneForm';
import { ExistingUserStrip } from './ExistingUserStrip';
import type { FormHandle } from './FormHandle';
import { HowItWorks } from './HowItWorks';
import { LANDING_IMAGES } from './LANDING_IMAGES';
import { LandingFaqSection } from './LandingFaqSection';
import { LandingHead } from './LandingHead';
import { LandingTestimonials } from './LandingTestimonials';
import { faqs, mainScreenConst } from './landingTexts';
import { MissedCallRow } from './MissedCallRow';
import { OwnerBasicDetailsForm } from './OwnerBasicDetailsForm';
import { profileTypeInfo } from './preLoginTables';
import { ProfileTypeTabs } from './ProfileTypeTabs';
import { PropertyInsightsLink } from './PropertyInsightsLink';
import { CTAs, sendGAEvents } from './sendGAEvents';
import { useOwnerWhatsApp } from './useOwnerWhatsApp';
import { WhyListWithUs } from './WhyListWithUs';

interface OwnerLandingPageProps {
  navigation: Pick<NavigationProp<ParamListBase>, 'canGoBack' | 'goBack'>;
}

/** From here on the form is out of sight. */
const FORM_PASSED = 400;
const isAtTestimonials = (y: number): boolean => y > 415 && y < 480;

const tellOfOpening = (): void => {
  const state = storeGetState();
  const { category, service } = PreLoginSelectors.getSelfUploadData(state);
  sendGAEvents({
    cta: CTAs.FORM_SHOW,
    labels: {
      property_type: category,
      service_type: service,
      login_state: UserSelectors.getIsLoggedIn(state),
      screen_name: SELLER_CONSTANTS.USER_LOGIN,
      city: state?.common.city.city,
    },
  });
};

/** What a guest sees first: why to post a home here, and a form to begin at once. */
export const OwnerLandingPage = ({ navigation }: OwnerLandingPageProps) => {
  const { top, bottom } = useSafeAreaInsets();
  const dispatch = useSellerDispatch();
  const headerData = useSellerSelector(ConfigSelectors.getLandingPageConfig);
  const { profile_type: profileType } = useSellerSelector(PreLoginSelectors.getPreLoginData);
  const tab = profileType === profileTypeInfo[1].id ? 1 : 0;
  const [showBottomButton, setShowBottomButton] = useState(false);
  const hasSeenTestimonials = useRef(false);
  const form = useRef<FormHandle>(null);
  const formTop = useRef(0);
  const scroller = useRevealedField();
  const write = useOwnerWhatsApp();

  const begin = useEffectEvent(tellOfOpening);
  useEffect(() => begin(), []);

  const goBack = (): void => {
    sendGAEvents({ cta: CTAs.LOGIN_BASIC_BACK });
    sendGAEvents({ cta: CTAs.BASIC_BACK_BTN_CLICKED });
    leaveScreen(navigation);
  };
  useFocusedBack(goBack);

  const onScroll = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>): void => {
    const y = nativeEvent.contentOffset?.y ?? 0;
    if (!hasSeenTestimonials.current && isAtTestimonials(y)) {
      hasSeenTestimonials.current = true;
      trackEvent(EC.LISTING_UPLOAD_NEW, EA.TESTIMONIAL_VIEWED);
    }
    if (y !== FORM_PASSED) setShowBottomButton(y > FORM_PASSED);
  };

  const onTabHeaderChanged = (index: number): void => {
    const id = profileTypeInfo[index]?.id ?? profileTypeInfo[0].id;
    const labels = { profileType: id };
    sendGAEvents({ cta: CTAs.PROFILE_SELECTED, labels });
    if (index === 1) sendGAEvents({ cta: CTAs.BROKER_PAGE_CLICKED, labels });
    dispatch(setpreLoginInfoProfile({ profile_type: id }));
  };

  const onWhatsAppClick = (): void => {
    write();
    sendGAForOwnerType({ cta: CTAs.POST_VIA_WA_CLICKED });
  };

  const logIn = (): void => {
    sendGAEvents({ cta: CTAs.EXIST_USER_CLICK });
    dispatch(toggleSkipTruCaller({ skipTrueCaller: false }));
    dispatch(toggleNewLoginForm({ showNewLoginForm: false }));
  };

  const openInsights = (): void => {
    dispatch(setInsightPageOpenedState(true));
    getSellerNavigator()?.navigate('INSIGHTS_SCREEN');
  };

  const post = (): void => {
    sendGAEvents({ cta: CTAs.POST_PROP_CLICK });
    if (!form.current?.submit()) scroller.scrollView.current?.scrollTo({ y: formTop.current });
  };

  return (
    <KeyboardAvoidingView behavior="padding" style={styles.page} testID="ownerLanding">
      <FocusAwareStatusBar backgroundColor={COLORS.darkPurple2} barStyle="light-content" />
      <ScrollView
        ref={scroller.scrollView}
        contentContainerStyle={{ paddingBottom: 24 + bottom }}
        innerViewRef={scroller.innerView}
        keyboardShouldPersistTaps="handled"
        onLayout={scroller.onLayout}
        onScroll={onScroll}
        scrollEventThrottle={16}
        testID="ownerLandingScroll"
      >
        <KitImage resizeMode="cover" source={LANDING_IMAGES.background} style={styles.background} />
        <View style={{ paddingTop: top }}>
          <LandingHead headerData={headerData} onBack={goBack} onWhatsApp={onWhatsAppClick} />
        </View>
        <View
          onLayout={({ nativeEvent }) => {
            formTop.current = nativeEvent.layout.y;
          }}
        >
          <ProfileTypeTabs setTabSelectIndex={onTabHeaderChanged} tabSelectIndex={tab} />
          <View style={styles.form}>
            {tab === 0 ? <OwnerBasicDetailsForm ref={form} /> : <BrokerPhoneForm ref={form} />}
            <ExistingUserStrip onPress={logIn} />
            {tab === 0 && <MissedCallRow />}
          </View>
        </View>
        <View style={styles.more}>
          <KitImage resizeMode="contain" source={LANDING_IMAGES.property} style={styles.property} />
          <LandingTestimonials headerData={headerData} />
          <WhyListWithUs headerData={headerData} />
          <HowItWorks />
          <PropertyInsightsLink onPress={openInsights} />
          <LandingFaqSection faqs={faqs} faqWrapper heading={mainScreenConst[1]} showIconStart />
        </View>
      </ScrollView>
      {showBottomButton && (
        <View style={{ paddingBottom: bottom }}>
          <ActionButton
            backgroundColor={COLORS.darkGreen}
            containerStyle={styles.post}
            onPress={post}
            testID="landingPost"
            title={SELLER_CONSTANTS.POST_PROPERTY_FREE}
            titleColor={COLORS.white}
            titleStyle={TEXT_STYLES.button}
          />
        </View>
      )}
    </KeyboardAvoidingView>
  );
};

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: ROLES.light.card },
  background: { position: 'absolute', top: 0, width: '100%', height: 420 },
  form: { rowGap: 18, paddingHorizontal: 17, paddingVertical: 20, backgroundColor: ROLES.light.card },
  more: { rowGap: 28, paddingHorizontal: 16, paddingTop: 8, backgroundColor: ROLES.light.card },
  property: { width: '100%', height: 150 },
  post: { height: 52, borderRadius: 0 },
});
