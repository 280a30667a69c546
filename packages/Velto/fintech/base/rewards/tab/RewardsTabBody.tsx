/*
 * Builds the rewards page from separate sections and keeps the jackpot popup beside it. On each
 * focus it asks for the jackpot amount and the last successful payments; the sections get no data
 * from here and take care of themselves. The popup waits for the payments request to call back.
 * Navigation stays with the caller, which supplies the ways back and on to paying.
 */
import { useState } from 'react';
import { useDispatch } from 'react-redux';
import { Screen } from '@tavreno/common/ui/screens/Screen';
import { Section } from '@tavreno/common/ui/screens/Section';
import { fetchLastTwoSuccPayments } from '../../payrent/setup/profileParts';
import { POCActions } from '../../payrent/state/POCActions';
import { useInAppNotificationOnFocus } from '../../shared/useInAppNotificationOnFocus';
import { JACKPOT_CONFIG } from '../jackpot/JACKPOT_CONFIG';
import { JackpotPopupWindow } from '../jackpot/JackpotPopupWindow';
import { JackpotSection } from '../jackpot/JackpotSection';
import { TAB_PROMOS } from '../promos/TAB_PROMOS';
import { RewardActions } from '../RewardActions';
import { useOnFocus } from '../useOnFocus';
import { CardsToOpen } from './CardsToOpen';
import { RewardsDoors } from './RewardsDoors';
import { RewardsHeader } from './RewardsHeader';
import { RewardsHistoryLink } from './RewardsHistoryLink';
import { TotalCashbackCard } from './TotalCashbackCard';
import { UnclaimedCouponsSection } from './UnclaimedCouponsSection';

interface RewardsTabBodyProps {
  navigateToLanding: () => void;
  /**
   * When this is false, onBack is not used at all.
   */
  showBack: boolean;
  onBack: () => void;
}

/** Everything that payments have earned. Each section asks for its own, and fails alone. */
export const RewardsTabBody = ({ navigateToLanding, showBack, onBack }: RewardsTabBodyProps) => {
  const dispatch = useDispatch();
  // This is set to true and never back, so the popup stays mounted when a later focus asks again.
  const [isTodayKnown, setTodayKnown] = useState(false);
  useInAppNotificationOnFocus({ screenName: 'POC_REWARDS_SCREEN' });
  useOnFocus(() => {
    dispatch(RewardActions.fetchJackpotAmount(JACKPOT_CONFIG));
    // The popup is mounted only after this has run, so it does not appear before the payments
    // request has reported back.
    const cb = (): void => setTodayKnown(true);
    dispatch(POCActions.fetchSuccessfulPayments({ type: fetchLastTwoSuccPayments, cb }));
  });
  // Screen and RewardsHeader get the same value, so the header's arrow and the screen's own way
  // back are present or absent together.
  const back = showBack ? onBack : undefined;
  // The popup is a sibling of Screen, so it is not part of the page's content. Promo names serve
  // as React keys as well as section names, so two promos must not share one.
  return (
    <>
      <Screen dark header={null} onBack={back} testID="rewardsTab">
        <RewardsHeader onBackClick={back} />
        <Section name="Total cashback">
          <TotalCashbackCard />
        </Section>
        <Section name="Rewards history">
          <RewardsHistoryLink />
        </Section>
        <Section name="Cashback cards">
          <CardsToOpen />
        </Section>
        <Section name="Brand coupons">
          <UnclaimedCouponsSection />
        </Section>
        <Section name="Jackpot">
          <JackpotSection />
        </Section>
        {TAB_PROMOS.map(({ name, Promo }) => (
          <Section key={name} name={name}>
            <Promo />
          </Section>
        ))}
        <Section name="Wallet and invitation">
          <RewardsDoors />
        </Section>
      </Screen>
      {isTodayKnown && <JackpotPopupWindow onPay={navigateToLanding} />}
    </>
  );
};
