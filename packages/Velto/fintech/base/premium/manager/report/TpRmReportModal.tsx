import type { RouteProp } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { HttpError } from '@tavreno/common/platform/httpRequest';
import { createPromiseDispatch } from '@tavreno/common/shared/utilities/createPromiseDispatch';
import { isEmpty } from '@tavreno/common/shared/utilities/isEmpty';
import { Loading } from '@tavreno/common/ui/loaders/Loading';
import { COLORS } from '@tavreno/common/ui/theme/COLORS';
import { VELTO_COLORS } from '@tavreno/common/ui/theme/VELTO_COLORS';
import { getUserPhoneNos } from '../../../shared/selectors/UserSelectors';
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

/** Sends a buyer’s report, and confirms it. */
export const TpRmReportModal = ({ route }: TpRmReportModalProps) => {
  const { feedbackStatus, orderId, teleSalesPayload } = route.params ?? {};
  const dispatch = useSuiteDispatch();
  const navigation = useSuiteNavigation();
  const phone = useSuiteSelector(getUserPhoneNos);
  const [reported, setReported] = useState(false);
  const close = (): void => {
    if (navigation.isFocused()) navigation.goBack();
  };

  const send = (): Promise<unknown> | undefined => {
    if (feedbackStatus === RM_REPORT_FEEDBACKS.TELESALES_RECONNECT)
      return isEmpty(teleSalesPayload)
        ? undefined
        : createPromiseDispatch(sendLeadToTeleCrm, dispatch, {
            body: teleSalesPayload,
            priority: 'High',
            saveTime: false,
          });
    return feedbackStatus && orderId
      ? createPromiseDispatch(reportTpRm, dispatch, { body: { orderId, feedback: feedbackStatus } })
      : undefined;
  };

  const giveUp = (error: unknown): void => {
    const isToldOf = feedbackStatus !== RM_REPORT_FEEDBACKS.TELESALES_RECONNECT && refusalOf(error) !== '';
    if (error instanceof HttpError && !isToldOf)
      dispatch(showTpEpicToast(refusalOf(error), { longTimeToast: true }));
    close();
  };

  const report = useEffectEvent((isHere: () => boolean): void => {
    const answer = send();
    if (!answer) return close();
    answer.then(
      () => isHere() && setReported(true),
      (error: unknown) => isHere() && giveUp(error),
    );
  });
  useEffect(() => {
    let isOpen = true;
    report(() => isOpen);
    return () => {
      isOpen = false;
    };
  }, []);

  const { title, description } = (feedbackStatus && RM_REPORT_FEEDBACK_MAP[feedbackStatus]) ?? {};
  return (
    <View style={[styles.backdrop, reported ? styles.below : styles.centred]} testID="tpRmReport">
      {reported ? (
        <TpRmReportContent
          description={description?.(phone)}
          onContinue={close}
          onCross={close}
          title={title}
          visible
        />
      ) : (
        <Loading style={styles.loader}>
          <ActivityIndicator color={COLORS.magentaRed} size="large" />
        </Loading>
      )}
    </View>
  );
};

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
