import { journey, type Phone } from './journey';

const ROOT = 'SellerApp';

const on = (phone: Phone) => (id: string) => phone.screen.getByTestId(id).filter({ visible: true }).last();

export const journeys = [
  journey(
    'seller home: an owner takes the tour, and reads the enquiries of the second listing',
    async (open) => {
      const config = JSON.stringify({ seller: { lcs_owner_dashboard: 'true' } });
      const phone = await open({ root: ROOT, user: 'arjun-mehta', config, ownerTour: 'circle' });
      const at = on(phone);
      for (const title of [
        'Your listing at a glance',
        'Everybody who asks',
        'All that you offer',
        'Reach more people',
      ]) {
        await at('ownerIntroBox').getByText(title).waitFor();
        await at('owner-intro-box-cta').click();
      }
      await at('ownerIntroBox').waitFor({ state: 'detached' });

      const second = phone.screen.getByTestId(/^listingTab_/).nth(1);
      const name = (await second.getAttribute('data-testid')) ?? '';
      await second.click();
      await at('listingEnquiries').click();
      const chip = name.replace('listingTab', 'listingChip');
      await phone.screen.locator(`[data-testid="${chip}"][aria-checked="true"]`).waitFor();
    },
  ),

  journey('seller home: a broker answers a report, and goes from a count to its list', async (open) => {
    const phone = await open({ root: ROOT, user: 'farah-siddiqui' });
    const at = on(phone);
    await phone.screen
      .getByTestId(/^reported-/)
      .first()
      .click();
    await at('listingReportSheet').getByTestId('card-stillAvailable').click();
    await at('report-sold_out').waitFor({ state: 'detached' });
    await phone.pressBack();
    await at('listingReportSheet').waitFor({ state: 'detached' });

    await phone.screen
      .getByTestId('BUY_LISTINGS_SECTION')
      .getByTestId(/^listingCount-/)
      .first()
      .click();
    await phone.screen.getByRole('tab', { name: 'Listings', selected: true }).waitFor();
  }),

  journey('seller home: a builder sees projects and their leads', async (open) => {
    const phone = await open({ root: ROOT, user: 'vikram-shetty' });
    await on(phone)('monthsOfLeads').waitFor();
    await on(phone)('builderLeads').click();
    await phone.screen.getByRole('tab', { name: 'Leads', selected: true }).waitFor();
  }),
];
