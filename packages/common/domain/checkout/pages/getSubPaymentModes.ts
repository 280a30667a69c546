import type { PageProps } from '../../../ui/pager/createModalStack';
import type { SubPaymentMode } from '../variant/checkoutState';

/** The banks, wallets or providers that a page was opened with. */
export const getSubPaymentModes = ({ params }: PageProps['routes']): readonly SubPaymentMode[] =>
  (params?.subPaymentModes ?? []) as readonly SubPaymentMode[];

/** Those of them that are in service. */
export const getOfferedSubModes = (routes: PageProps['routes']): readonly SubPaymentMode[] =>
  getSubPaymentModes(routes).filter(({ enabled }) => enabled !== false);
