import { useState, type ReactNode } from 'react';
import { View } from 'react-native';
import { Provider } from 'react-redux';
import { createOpenPaymentsSlice } from '@tavreno/common/domain/checkout/openPayments/createOpenPaymentsSlice';
import { createBundleStore } from '@tavreno/common/frame/state/createBundleStore';
import { SaveBrokerageTag } from '@tavreno/seller/views/shared/SaveBrokerageTag';
import { duruvoZivo } from '@tavreno/velto/fintech/base/payrent/subscription/duruvoZivo';
import {
  DuruvoZivoActions,
  type SubscriptionDetails,
} from '@tavreno/velto/fintech/base/payrent/subscription/DuruvoZivoActions';
import { CyberInsuranceHook } from '@tavreno/velto/fintech/base/rewards/promos/CyberInsuranceHook';
import { DuruvoZivoCard } from '@tavreno/velto/fintech/base/rewards/promos/DuruvoZivoCard';
import { EC } from '@tavreno/velto/fintech/base/rewards/rewardsEvents';
import { Example, Examples } from './Examples';

const DAY = 24 * 60 * 60 * 1000;
const inDays = (days: number): number => Date.now() + days * DAY;

const held = {
  isNewAppSubscribedUser: true,
  subscribed: true,
  endDate: inDays(90),
  maxDiscount: 1000,
  usedDiscount: 300,
  totalSavings: 1250,
};

const PAYERS: readonly (readonly [string, SubscriptionDetails])[] = [
  ['On offer', { isNewAppSubscribedUser: true, displayPrice: 99, maxSavingsOnSinglePurchase: 500 }],
  ['On offer, its plan unknown', {}],
  ['Held', held],
  ['Held, all of the discount used', { ...held, usedDiscount: 1000, totalSavings: 123456 }],
  ['Held, without a discount', { ...held, maxDiscount: 0, usedDiscount: 0 }],
  ['To be renewed', { ...held, renewInAdvance: true, endDate: inDays(5) }],
  ['Run out', { ...held, subscribed: false, endDate: inDays(-5) }],
  ['Held since the older app', { ...held, isNewAppSubscribedUser: false }],
];

/** With a state of its own: the subscription of one payer. */
const Payer = ({ details, children }: { details: SubscriptionDetails; children: ReactNode }) => {
  const [{ redux }] = useState(() => {
    const store = createBundleStore({
      slices: {
        duruvoZivo: { ...duruvoZivo, stored: undefined },
        openPayments: { ...createOpenPaymentsSlice(), stored: undefined },
      },
      epics: [],
    });
    store.dispatch(DuruvoZivoActions.setFendlowSubscriptionData(details));
    return store;
  });
  return <Provider store={redux}>{children}</Provider>;
};

export const PromosPart = () => (
  <Examples dark>
    <Example title="Insurance against fraud">
      <CyberInsuranceHook />
    </Example>
    <Example title="Above what it points at">
      <View style={{ height: 24, marginTop: 36 }}>
        <SaveBrokerageTag />
      </View>
    </Example>
    {PAYERS.map(([title, details]) => (
      <Example key={title} title={title}>
        <Payer details={details}>
          <DuruvoZivoCard source={EC.POC_REWARDS_PAGE} />
        </Payer>
      </Example>
    ))}
  </Examples>
);
