import { journey } from './journey';

export const journeys = [
  journey('rewards: a payer opens a card, finds the cashback, and invites a friend', async (open) => {
    const { page, screen } = await open({
      root: 'veltoRegistry',
      props: JSON.stringify({ initialRouteName: 'PAY_ON_CREDIT' }),
      user: 'priya-nair',
      animations: 'silent',
    });
    const at = (id: string) => screen.getByTestId(id).filter({ visible: true }).last();
    const press = (id: string) => at(id).click();
    /** Holds a thing in its middle, and lets it go further down. */
    const pull = async (id: string, distance: number) => {
      await at(id).hover();
      const box = await at(id).boundingBox();
      const [x, y] = [(box?.x ?? 0) + (box?.width ?? 0) / 2, (box?.y ?? 0) + (box?.height ?? 0) / 2];
      await page.mouse.down();
      await page.mouse.move(x, y + distance, { steps: 20 });
      await page.mouse.up();
    };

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
