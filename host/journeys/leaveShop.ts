import type { Phone } from './journey';

/** An owner who has bought nothing yet is led from their home to the packages. They go back, and try none either. */
export const leaveShop = async (phone: Phone): Promise<void> => {
  const at = (id: string) => phone.screen.getByTestId(id).filter({ visible: true }).last();
  await at('ownerPackages').waitFor();
  await phone.pressBack();
  await at('trialPlans').waitFor();
  await phone.pressBack();
  await at('ownerPackages').waitFor({ state: 'detached' });
};
