/*
 * Shows the landing step of the flow: the language, the planned rooms and the start button. It
 * asks for the lead summary on mount and stays in its loading state until the store reports a
 * successful start; a failed start replaces the page with a notice that tries again. Whether the
 * phone is away from the listing decides if the start button opens the camera or the mismatch
 * sheet.
 */
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { isBroker } from '@tavreno/common/domain/accounts/profileFacts';
import { ActionButton } from '@tavreno/common/ui/buttons/ActionButton';
import { PrimaryButton } from '@tavreno/common/ui/buttons/PrimaryButton';
import { Choice } from '@tavreno/common/ui/choices/Choice';
import { Notice } from '@tavreno/common/ui/notices/Notice';
import { Screen } from '@tavreno/common/ui/screens/Screen';
import { RoleText } from '@tavreno/common/ui/text/RoleText';
import { ROLES } from '@tavreno/common/ui/theme/roles';
import { isModalVisible } from '../../../shared/modalBox';
import { useSellerDispatch } from '../../../shared/state/useSellerDispatch';
import { useSellerSelector } from '../../../shared/state/useSellerSelector';
import { UserSelectors } from '../../../shared/UserSelectors';
import { leaveFlow } from '../exits/leaveFlow';
import { openVerifyLater } from '../reminder/openVerifyLater';
import { SVProgressSelectors, SVSelector } from '../selfVerification';
import { fetchLeadSummary, setSVLanguage, startVerification } from '../selfVerificationActions';
import { StepFooter } from '../StepFooter';
import { SV_SCREEN_MAPPER } from '../SV_SCREEN_MAPPER';
import { getTranslation } from '../svTranslation';
import { SV_TEXTS } from '../SV_TEXTS';
import type { SVStepProps } from '../SVStepProps';
import { SVBanner } from './SVBanner';
import { SVMismatchSheet } from './SVMismatchSheet';
import { useIsAway } from './useIsAway';

/**
 * The keys are the names shown to the seller, and the values are what is dispatched and compared
 * with the store.
 */
const LANGUAGES = { English: 'english', हिन्दी: 'hindi' } as const;
type LanguageName = keyof typeof LANGUAGES;
/**
 * Object.keys is typed as plain strings, hence the cast. The options appear in the order written
 * above.
 */
const LANGUAGE_NAMES = Object.keys(LANGUAGES) as LanguageName[];

/**
 * Numbers the rooms from 1 in the order of the camera’s plan. The name is the list key, so two
 * rooms of one plan can’t share a name.
 */
const Rooms = () => {
  const plan = useSellerSelector(SVSelector.getCameraConfig);
  return (
    <View style={styles.rooms} testID="svRooms">
      {plan.map(({ name }, index) => (
        <View key={name} style={styles.room}>
          <RoleText kind="note" tone="accent">
            {index + 1}
          </RoleText>
          <RoleText>{name}</RoleText>
        </View>
      ))}
    </View>
  );
};

/** What is to come, before the first photo. */
export const SVEntry = ({ id, service, onUpdate, onBack }: SVStepProps) => {
  const dispatch = useSellerDispatch();
  const lang = useSellerSelector(SVSelector.getSelectedLanguage);
  const isLoading = useSellerSelector(SVSelector.getLandingScreenLoading);
  const { status, error } = useSellerSelector(SVProgressSelectors.getStart);
  const showsBanner = useSellerSelector((state) => isBroker(UserSelectors.getUserType(state)));
  const isAway = useIsAway();
  // Undefined until the phone is first found away, then true or false for whether the sheet is
  // wanted. The check for undefined below lets it be set during rendering only once; without it
  // every render while away would set it again, and closing the sheet would not last.
  const [isAsking, setAsking] = useState<boolean>();
  useEffect(() => {
    dispatch(fetchLeadSummary());
  }, [dispatch]);
  // The phone may say so late. Whoever is busy with something else by then hears it at the start.
  if (isAway && isAsking === undefined) setAsking(!isModalVisible());

  // Comes after the hooks, so a failed start doesn’t change their order. Back leaves the flow
  // directly here, while the normal page uses onBack.
  if (status === 'error')
    return (
      <Screen onBack={leaveFlow} testID="svEntry" title={SV_TEXTS.TITLE}>
        <Notice
          onPress={() => void dispatch(startVerification({ id, service }))}
          testID="svNotStarted"
          text={error?.message ?? ''}
          title={SV_TEXTS.NOT_STARTED}
        />
      </Screen>
    );
  // While away, a press opens the sheet again even if it was closed before, or was held back
  // because another panel was showing. The camera can’t be reached from here until the phone no
  // longer counts as away.
  const begin = (): void => (isAway ? setAsking(true) : onUpdate(SV_SCREEN_MAPPER.camera));
  // The sheet needs both conditions: when the phone stops being away it closes, even if isAsking
  // is still true. If the stored language matches neither option, the choice shows English without
  // changing the store.
  return (
    <Screen
      contentStyle={styles.page}
      footer={
        <StepFooter id={id} service={service}>
          <PrimaryButton onPress={begin} testID="svStart" title={SV_TEXTS.START} />
          <ActionButton
            buttonType="TEXT"
            containerStyle={styles.later}
            onPress={() => openVerifyLater({ id, service, isNCFlow: true })}
            testID="svLater"
            title={getTranslation(lang, 'verifyLater')}
            titleColor={ROLES.light.accent}
          />
        </StepFooter>
      }
      loading={isLoading || status !== 'success'}
      onBack={onBack}
      testID="svEntry"
      title={SV_TEXTS.TITLE}
    >
      {showsBanner && <SVBanner />}
      <RoleText tone="quiet">{SV_TEXTS.ENTRY_TEXT}</RoleText>
      <Choice
        label={SV_TEXTS.LANGUAGE}
        onChange={(name) => void dispatch(setSVLanguage(LANGUAGES[name]))}
        options={LANGUAGE_NAMES}
        testID="svLanguage"
        value={LANGUAGE_NAMES.find((name) => LANGUAGES[name] === lang) ?? 'English'}
      />
      <RoleText kind="heading">{SV_TEXTS.ROOMS}</RoleText>
      <Rooms />
      <SVMismatchSheet id={id} isOpen={isAway && isAsking === true} service={service} setOpen={setAsking} />
    </Screen>
  );
};

const styles = StyleSheet.create({
  page: { rowGap: 16, paddingTop: 12, paddingHorizontal: 16 },
  rooms: { flexDirection: 'row', flexWrap: 'wrap', gap: 8 },
  room: {
    flexDirection: 'row',
    alignItems: 'center',
    columnGap: 8,
    minHeight: 40,
    paddingHorizontal: 12,
    borderRadius: 8,
    backgroundColor: ROLES.light.inset,
  },
  later: { alignSelf: 'center', alignItems: 'center', minHeight: 40, paddingHorizontal: 12 },
});
