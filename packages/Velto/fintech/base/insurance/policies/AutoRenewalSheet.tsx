/*
 * Asks whether a plan should renew itself, and for how long, before it is ordered or bought. A
 * parent opens it through the ref handle. Both handle methods end in `ask`, which stores a
 * question together with the callback that will take its answer, and that stored question is what
 * puts the sheet on screen. A choice closes the sheet first and reaches `order` or `buy` only
 * after that. Dismissing the sheet clears the question without calling the callback.
 */
import { useImperativeHandle, useRef, useState, type Ref } from 'react';
import { StyleSheet, View } from 'react-native';
import { useStore } from 'react-redux';
import { getFormattedPrice } from '@tavreno/common/shared/format/amountText';
import { PressArea } from '@tavreno/common/ui/buttons/PressArea';
import { PrimaryButton } from '@tavreno/common/ui/buttons/PrimaryButton';
import { RoleText } from '@tavreno/common/ui/text/RoleText';
import type { SuiteState } from '../../shared/state/SuiteState';
import type { InsuranceOrderRequest } from '../InsuranceActions';
import {
  getInsurancePlans,
  type InsurancePlan,
  type PlanCtaData,
  type RenewalOption,
} from '../insurancePlans';
import type { InsuranceOrders } from '../orders/useInsuranceOrders';
import { InsuranceModalWrapper, type CloseSheet } from './InsuranceModalWrapper';
import { RenewalIntroScreen } from './RenewalIntroScreen';
import { RenewalPlanOption } from './RenewalPlanOption';

interface RenewalOptionsProps {
  data: PlanCtaData['nextScreen'];
  onChoose: (option: RenewalOption) => void;
  onGoBack?: () => void;
}

/** For how long a plan renews itself. */
const RenewalOptions = ({ data: { titleText, options }, onChoose, onGoBack }: RenewalOptionsProps) => {
  // The first option starts out selected, which `ask` makes possible by never showing an empty
  // list. The selection lives only as long as this screen, so after a trip back to the intro it is
  // the first option again.
  const [selected, setSelected] = useState(options[0]);
  return (
    <View style={styles.options}>
      <RoleText kind="title">{titleText || 'Choose a plan'}</RoleText>
      <View accessibilityLabel={titleText} role="radiogroup" style={styles.list}>
        {options.map((option) => (
          <RenewalPlanOption key={option.id} item={option} selectedItem={selected} setItem={setSelected} />
        ))}
      </View>
      <PrimaryButton
        disabled={!selected}
        onPress={() => selected && onChoose(selected)}
        testID="renewal_confirm"
        title={
          selected
            ? `Continue for ${getFormattedPrice(selected.monthlyDiscountedAmount, true, false)} a month`
            : 'Continue'
        }
      />
      {onGoBack && (
        <PressArea onPress={onGoBack} style={styles.back}>
          <RoleText tone="accent">Go back</RoleText>
        </PressArea>
      )}
    </View>
  );
};

interface Question {
  ctas: PlanCtaData;
  /** A policy can also be renewed just once. */
  mayBeOnce: boolean;
  /** Once the sheet is gone. */
  answer: (option?: RenewalOption) => void;
}

export interface AutoRenewalSheetHandle {
  /** Asks how a policy is renewed, and orders it so. */
  openModal: (request: InsuranceOrderRequest, orderType: string) => void;
  /** Asks for how long the plan that is bought renews itself. */
  openOptions: (plan: InsurancePlan) => void;
}

interface AutoRenewalSheetProps extends Pick<InsuranceOrders, 'buy' | 'order'> {
  ref?: Ref<AutoRenewalSheetHandle>;
}

/** Whether a plan renews itself, and for how long. Who closes the sheet has ordered nothing. */
export const AutoRenewalSheet = ({ ref, buy, order }: AutoRenewalSheetProps) => {
  const { getState } = useStore<SuiteState>();
  const frame = useRef<{ close: CloseSheet }>(null);
  const [question, setQuestion] = useState<Question>();
  // `ask` sets this anew for each question, so the starting value is never what decides the first
  // screen.
  const [isIntro, setIntro] = useState(true);

  // The handle is rebuilt when `buy` or `order` changes, while a question already on screen keeps
  // the callbacks it was asked with.
  useImperativeHandle(ref, () => {
    const ask = (plan: InsurancePlan | undefined, mayBeOnce: boolean, answer: Question['answer']): void => {
      // A plan that wasn't found and a plan without this data end alike: the answer is given at
      // once with no option, so the order or purchase goes ahead without a sheet.
      const ctas = plan?.ctaData;
      // Without a choice there is nothing to ask.
      if (!ctas?.nextScreen.options.length) return answer();
      // Where renewing once isn't possible the intro is skipped, since that is the screen that
      // offers it.
      setIntro(mayBeOnce);
      return setQuestion({ ctas, mayBeOnce, answer });
    };
    return {
      openModal: (request, orderType) => {
        const { insurancePlanId } = request.body;
        // A request that names a plan is matched by that id alone, with no fallback to the order
        // type. One without an id takes the first plan of its type. The state is read when the
        // sheet is asked for, so the plans are those of that moment.
        const plan = getInsurancePlans(getState()).find((one) =>
          insurancePlanId === undefined
            ? one.orderType === orderType
            : one.insurancePlanId === insurancePlanId,
        );
        ask(plan, true, (option) => order(request, option));
      },
      openOptions: (plan) => ask(plan, false, (option) => buy(plan, option)),
    };
  }, [getState, buy, order]);

  // This return has to stay below the hooks. The handle is attached even while nothing is shown,
  // which is how the sheet can be opened at all.
  if (!question) return null;
  const { ctas, mayBeOnce, answer } = question;
  // Called without an option this means "just once". `answer` is held by this render, so it still
  // works after closing has cleared the question.
  const choose = (option?: RenewalOption): void => frame.current?.close(() => answer(option));
  return (
    <InsuranceModalWrapper ref={frame} onClose={() => setQuestion(undefined)} visible>
      <View style={styles.content} testID="autoRenewalSheet">
        {isIntro ? (
          <RenewalIntroScreen data={ctas} onBuyOnce={() => choose()} setScreen={setIntro} />
        ) : (
          <RenewalOptions
            data={ctas.nextScreen}
            onChoose={choose}
            onGoBack={mayBeOnce ? () => setIntro(true) : undefined}
          />
        )}
      </View>
    </InsuranceModalWrapper>
  );
};

const styles = StyleSheet.create({
  content: { paddingHorizontal: 24 },
  options: { gap: 16 },
  list: { gap: 8 },
  back: { alignItems: 'center', justifyContent: 'center', minHeight: 44 },
});
