/*
 * Takes a report from the route's params, asks for consent, sends it and confirms it. Nothing goes
 * out before the button is pressed. `stage` moves from 'asking' to 'sending' and then to
 * 'reported'; a failure closes the modal instead. Params that don't make a complete report close
 * it straight away. A call back and a report on a manager share this path and differ in what they
 * require, which action they dispatch and how a failure is told.
 */
import type { RouteProp } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { getUserPhoneNos } from '@tavreno/common/domain/accounts/UserSelectors';
import { HttpError } from '@tavreno/common/platform/httpRequest';
import { createPromiseDispatch } from '@tavreno/common/shared/utilities/createPromiseDispatch';
import { isEmpty } from '@tavreno/common/shared/utilities/isEmpty';
import { Loading } from '@tavreno/common/ui/loaders/Loading';
import { COLORS } from '@tavreno/common/ui/theme/COLORS';
import { VELTO_COLORS } from '@tavreno/common/ui/theme/VELTO_COLORS';
import { useSuiteDispatch } from '../../../shared/state/useSuiteDispatch';
import { useSuiteSelector } from '../../../shared/state/useSuiteSelector';
import type { SuiteRoutes } from '../../../shared/SuiteRoutes';
import { useSuiteNavigation } from '../../../shared/useSuiteNavigation';
import { reportTpRm, sendLeadToTeleCrm } from '../../premiumPlanActions';
import { refusalOf } from '../../requests/refusalOf';
import { showTpEpicToast } from '../../requests/showTpEpicToast';
import { RM_REPORT_FEEDBACK_MAP, RM_REPORT_FEEDBACKS } from './RM_REPORT_FEEDBACKS';
import { TpRmReportContent } from './TpRmReportContent';

interface TpRmReportModalProps {
  route: RouteProp<SuiteRoutes, 'TP_RM_ACTIVITY_REPORT_MODAL'>;
}

/** Asks a buyer whether a report that a link has filled in shall go out, sends it, and confirms it. */
export const TpRmReportModal = ({ route }: TpRmReportModalProps) => {
  const { feedbackStatus, orderId, teleSalesPayload } = route.params ?? {};
  const dispatch = useSuiteDispatch();
  const navigation = useSuiteNavigation();
  const phone = useSuiteSelector(getUserPhoneNos);
  const [stage, setStage] = useState<'asking' | 'sending' | 'reported'>('asking');
  // A request can fail after the modal has been left. Without the focus check, `goBack` would then
  // close some other screen.
  const close = (): void => {
    if (navigation.isFocused()) navigation.goBack();
  };

  const isCallBack = feedbackStatus === RM_REPORT_FEEDBACKS.TELESALES_RECONNECT;
  const texts = feedbackStatus && RM_REPORT_FEEDBACK_MAP[feedbackStatus];
  // A call back needs a payload that isn't empty, the other reports need an order. An absent or
  // unlisted status finds no texts and is incomplete as well.
  const isComplete = texts !== undefined && (isCallBack ? !isEmpty(teleSalesPayload) : Boolean(orderId));
  // An effect event calls the latest `close` without making it a dependency, so the effect runs
  // just when completeness changes.
  const closeIncomplete = useEffectEvent(close);
  useEffect(() => {
    if (!isComplete) closeIncomplete();
  }, [isComplete]);

  // For a report on a manager, a refusal with a text of its own counts as told already, so no
  // toast is added here. A failed call back gets the toast for any `HttpError`. Other errors bring
  // no toast, and in each case the modal closes.
  const giveUp = (error: unknown): void => {
    const isToldOf = !isCallBack && refusalOf(error) !== '';
    if (error instanceof HttpError && !isToldOf)
      dispatch(showTpEpicToast(refusalOf(error), { longTimeToast: true }));
    close();
  };

  const send = (): void => {
    // Set before the request goes out: the card and its button give way to the loader, so a second
    // press can't send the report twice.
    setStage('sending');
    const answer = isCallBack
      ? createPromiseDispatch(sendLeadToTeleCrm, dispatch, {
          body: teleSalesPayload,
          priority: 'High',
          saveTime: false,
        })
      : createPromiseDispatch(reportTpRm, dispatch, { body: { orderId, feedback: feedbackStatus } });
    // `giveUp` is the second argument of `then`, so it handles just the request's own failure.
    answer.then(() => setStage('reported'), giveUp);
  };

  // Draws nothing while the effect closes the modal. Past this line `texts` is known to be
  // defined.
  if (!isComplete) return null;
  return (
    <View style={[styles.backdrop, stage === 'sending' ? styles.centred : styles.below]} testID="tpRmReport">
      {stage === 'asking' && (
        <TpRmReportContent
          action={texts.question.button}
          description={texts.question.description}
          onContinue={send}
          onCross={close}
          title={texts.question.title}
          visible
        />
      )}
      {stage === 'sending' && (
        <Loading style={styles.loader}>
          <ActivityIndicator color={COLORS.magentaRed} size="large" />
        </Loading>
      )}
      {stage === 'reported' && (
        <TpRmReportContent
          description={texts.description(phone)}
          onContinue={close}
          onCross={close}
          title={texts.title}
          visible
        />
      )}
    </View>
  );
};

/**
 * The card sits at the bottom edge, while the loader is centred on both axes; the stage picks
 * between the two styles.
 */
const styles = StyleSheet.create({
  backdrop: { flex: 1, backgroundColor: VELTO_COLORS.real_black_05 },
  below: { justifyContent: 'flex-end' },
  centred: { alignItems: 'center', justifyContent: 'center' },
  loader: {
    width: 50,
    height: 50,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 25,
    backgroundColor: COLORS.white60,
  },
});
