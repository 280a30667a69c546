/*
 * Loads a short survey for somebody who is about to leave the shop, and shows it in a sheet. A
 * spinner covers the page while the options load. If there are none to choose from, the visitor
 * leaves at once, so a survey without content can't hold them up. Closing the sheet leaves the
 * shop too, unless a choice in it was followed; staying goes back to the page beneath.
 */
import type { RouteProp } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { useFocusedBack } from '@tavreno/common/frame/navigation/useFocusedBack';
import { createPromiseDispatch } from '@tavreno/common/shared/utilities/createPromiseDispatch';
import { Loading } from '@tavreno/common/ui/loaders/Loading';
import { Generic } from '@tavreno/common/ui/theme/tokens/Generic';
import { trackEvent } from '../../../shared/analytics';
import { useSuiteDispatch } from '../../../shared/state/useSuiteDispatch';
import { readSurvey } from '../../purchase/dropOff';
import { purchaseEvents } from '../../purchase/purchaseEvents';
import { TpDropOffSurveyModal } from '../../purchase/TpDropOffSurveyModal';
import type { DropOffModalHandle } from '../../purchase/withTpDropOffModal';
import { usePageV2Navigation } from '../flow/usePageV2Navigation';
import type { PageV2Routes } from '../pageV2Routes';
import { useLeaveShop } from '../sections/useLeaveShop';
import { epicActions } from '../state/pageV2Actions';

interface TpV2SurveyModalProps {
  route: RouteProp<PageV2Routes, 'TM_SURVEY_SCREEN_MODAL'>;
}

/** Asks who leaves the shop why they do. They leave it then, or stay after all. */
export const TpV2SurveyModal = ({ route }: TpV2SurveyModalProps) => {
  const dispatch = useSuiteDispatch();
  const navigation = usePageV2Navigation();
  const leave = useLeaveShop();
  const sheet = useRef<DropOffModalHandle>(null);
  // Undefined as long as the options load. It decides on the spinner and on who hears the back
  // button.
  const [survey, setSurvey] = useState<unknown>();

  const ask = useEffectEvent((told: unknown): void => {
    if (!readSurvey(told).options.length) {
      leave();
      return;
    }
    setSurvey(told);
    trackEvent(purchaseEvents.DROP_OFF_SURVEY, purchaseEvents.OPENED, { seen_from: route.params.seenFrom });
    // The sheet is rendered from the start, even without a survey, so its ref is already set here.
    sheet.current?.openModal();
  });
  useEffect(() => {
    // An answer may come after the screen is gone. Without the flag it would then call leave a
    // second time, or count a survey as opened that nobody saw.
    let hasLeft = false;
    const go = (told?: unknown): void => {
      if (!hasLeft) ask(told);
    };
    // Success and failure both end in go. A failure passes no survey on, so the visitor isn't kept
    // before a spinner.
    createPromiseDispatch(epicActions.fetchTpV2SurveyOptions, dispatch).then(go, () => go());
    return () => {
      hasLeft = true;
    };
  }, [dispatch]);

  // Once the sheet is there, it hears the back button itself.
  useFocusedBack(survey === undefined ? leave : undefined);

  return (
    <View style={styles.cover}>
      {survey === undefined && (
        <Loading style={styles.middle}>
          <ActivityIndicator color={Generic.white100} />
        </Loading>
      )}
      <TpDropOffSurveyModal
        ref={sheet}
        onCloseModal={(isFollowed) => {
          // Staying, for one, has its own navigation in run, and a call of leave on top of it
          // would take the visitor out after all.
          if (!isFollowed) leave();
        }}
        stay={{ title: 'Stay, and look at the plans', run: () => navigation.goBack() }}
        survey={survey}
      />
    </View>
  );
};

const styles = StyleSheet.create({
  cover: { flex: 1, backgroundColor: 'rgba(0, 0, 0, 0.4)' },
  middle: { flex: 1, justifyContent: 'center' },
});
