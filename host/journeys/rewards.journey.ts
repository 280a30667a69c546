import { journey } from './journey';

export const journeys = [
  journey('rewards: a payer opens a card, finds the cashback, and invites a friend', async (open) => {
    const phone = await open({
      root: 'veltoRegistry',
      props: JSON.stringify({ initialRouteName: 'PAY_ON_CREDIT' }),
      user: 'priya-nair',
      animations: 'silent',
    });
    const { screen } = phone;
    const at = (id: string) => screen.getByTestId(id).filter({ visible: true }).last();
    const press = (id: string) => at(id).click();
    const pull = (id: string, distance: number) => phone.pullDown(at(id), distance);

    await press('poc_tab_rewardsTab');
    await press('jackpot_popupCross');
    await screen.getByText('₹10839').waitFor();
    await press('closed_card_5001');
    await pull('pull_coin', 120);
    await press('gift_card_stage_done');
    await screen.getByText('₹10914').waitFor();
    await press('wallet_door');
    await screen.getByText('+₹75').first().waitFor();
    await press('wallet_back');

    await press('invite_door');
    await press('code_box_door');
    await pull('referral_test_id_referral_drag_down_view', 255);
    await press('share_code');
    await screen
      .getByRole('dialog')
      .getByText(/PRIYANAIR.*https:\/\/\S+\/refer/)
      .waitFor();
  }),
];
