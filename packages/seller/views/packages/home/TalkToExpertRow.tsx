/*
 * Offers a call from an expert, and sees to the opportunity id that such a request needs. When the
 * row finds no id in the store, its hook dispatches the creation of one. The button waits for the
 * id or for a failure, and then either asks for the call or tries the creation again. A request
 * that succeeds opens a modal with the success sheet, whose button closes it.
 */
import { useEffect, useState } from 'react';
import Headset from 'lucide-react-native/icons/headset';
import { StyleSheet, View } from 'react-native';
import { PressArea } from '@tavreno/common/ui/buttons/PressArea';
import { RoleText } from '@tavreno/common/ui/text/RoleText';
import { FONTS } from '@tavreno/common/ui/theme/FONTS';
import { ROLES } from '@tavreno/common/ui/theme/roles';
import { HomeSelectors } from '../../shared/home';
import { hideModal, showModal } from '../../shared/modalBox';
import { RENEWAL_IMAGES } from '../../shared/RENEWAL_IMAGES';
import { useSellerDispatch } from '../../shared/state/useSellerDispatch';
import { useSellerSelector } from '../../shared/state/useSellerSelector';
import { StatusBottomSheet } from '../../shared/StatusBottomSheet';
import { createOpportunityAction } from '../owner/opportunityActions';
import { requestCallbackOwner } from '../owner/ownerPackageActions';
import { HOME_OFFER_TEXTS } from './HOME_OFFER_TEXTS';

const {
  CALLBACK_REQUEST_SUCCESS_MSG,
  CALLBACK_REQUEST_SUCCESS_TEXT,
  CONTINUE_TO_DASHBOARD_TEXT,
  EXPERT_FAILED,
  STILL_CONFUSED,
  TALK_TO_AN_EXPERT,
  TRY_AGAIN,
} = HOME_OFFER_TEXTS;

/** An expert will call. */
export const CallbackSuccessSheet = ({ onNavigateToHome }: { onNavigateToHome: () => void }) => (
  <StatusBottomSheet
    buttonColor={ROLES.light.tint}
    buttonText={CONTINUE_TO_DASHBOARD_TEXT}
    buttonTextColor={ROLES.light.accent}
    headerText={CALLBACK_REQUEST_SUCCESS_MSG}
    iconStyle={styles.picture}
    onButtonPress={onNavigateToHome}
    statusIcon={RENEWAL_IMAGES.callback}
    subHeaderText={CALLBACK_REQUEST_SUCCESS_TEXT}
  />
);

const showSuccess = (): void =>
  showModal({
    disableSafeArea: true,
    // The arrow drops whatever the button hands to its handler, so hideModal is called without
    // arguments.
    renderedComponent: () => <CallbackSuccessSheet onNavigateToHome={() => hideModal()} />,
  });

/** Experts know by an opportunity whom they call, and why. */
const useOpportunity = () => {
  const dispatch = useSellerDispatch();
  const id = useSellerSelector(HomeSelectors.getOpportunityId);
  const [hasFailed, setFailed] = useState(false);
  // Only null counts as missing, here as in the row below, so an id of 0 would be used like
  // another.
  const isMissing = id === null;
  useEffect(() => {
    // After a failure hasFailed keeps the effect from dispatching again at once, which could go on
    // without end. tryAgain sets it back to false; that changes a dependency, so the effect runs
    // and dispatches once more.
    if (isMissing && !hasFailed) dispatch(createOpportunityAction({ onFailure: () => setFailed(true) }));
  }, [dispatch, hasFailed, isMissing]);
  // A failure counts only while the id is missing. If one reaches the store in another way, the
  // row is ready, although the state still holds true.
  return { id, hasFailed: hasFailed && isMissing, tryAgain: () => setFailed(false) };
};

/** For an owner who can’t decide: an expert calls them. */
export const TalkToExpertRow = () => {
  const dispatch = useSellerDispatch();
  const { id, hasFailed, tryAgain } = useOpportunity();
  const ask = (): void => {
    if (id !== null) dispatch(requestCallbackOwner({ id, onSuccess: showSuccess }));
  };
  // Only the wait for an id disables the button. After a failure it has to stay pressable, since
  // it is then the way to try again.
  const isReady = hasFailed || id !== null;
  // The key differs between the two uses of the button, so React mounts a new PressArea when one
  // gives way to the other, and no press state is carried over.
  return (
    <View style={styles.row}>
      <Headset color={ROLES.light.accent} size={24} />
      <RoleText kind="note" style={styles.text} tone="quiet">
        {hasFailed ? EXPERT_FAILED : STILL_CONFUSED}
      </RoleText>
      <PressArea
        key={hasFailed ? 'again' : 'talk'}
        disabled={!isReady}
        hitSlop={8}
        onPress={hasFailed ? tryAgain : ask}
        style={styles.button}
        testID="talkToExpert"
      >
        <RoleText kind="note" style={styles.action} tone={isReady ? 'accent' : 'quiet'}>
          {hasFailed ? TRY_AGAIN : TALK_TO_AN_EXPERT}
        </RoleText>
      </PressArea>
    </View>
  );
};

/**
 * CallbackSuccessSheet stands above this and reads it too. That works because it does so only when
 * it renders, after the module has been evaluated.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    columnGap: 8,
    marginHorizontal: 16,
    paddingHorizontal: 16,
    borderRadius: 10,
    backgroundColor: ROLES.light.card,
  },
  text: { flexShrink: 1 },
  button: { minHeight: 48, justifyContent: 'center' },
  action: { fontFamily: FONTS.appFontMedium, letterSpacing: 0.2, textDecorationLine: 'underline' },
  picture: { width: 200, height: 130 },
});
