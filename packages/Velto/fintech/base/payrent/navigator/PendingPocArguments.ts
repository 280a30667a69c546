import type { PayrentRoutes } from '../payrentRoutes';

export type PayOnCreditOptions = NonNullable<PayrentRoutes['PAY_ON_CREDIT_V2']>;

/** With what paying rent was to be opened before the suite could do it. */
export const PendingPocArguments = Object.seal({
  arguments: [] as readonly PayOnCreditOptions[],
  addArguments: (list: readonly PayOnCreditOptions[]): void => {
    PendingPocArguments.arguments = list;
  },
  clear: (): void => {
    PendingPocArguments.arguments = [];
  },
});
