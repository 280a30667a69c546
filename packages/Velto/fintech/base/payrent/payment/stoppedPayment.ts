import { PaymentStopped, type PaymentRoad } from './runPayment';

interface StoppedPayment {
  road: PaymentRoad;
  run: number;
  goOn: () => void;
}

/** The payment that waits for its payer to show something. There is one at most: the last that was stopped. */
let stopped: StoppedPayment | undefined;

/** Stops a payment until the payer has shown what `ask` opens a sheet for. `goOn` begins it again. */
export const stopUntilShown = (road: PaymentRoad, ask: () => void, goOn: () => void): PaymentStopped =>
  new PaymentStopped(() => {
    stopped = { road, run: road.store.getState().paymentRun.run, goOn };
    ask();
  });

/** Hands over what begins the waiting payment again. Whoever doesn't call it leaves the payment unpaid. */
export const takeStoppedPayment = (): (() => void) => {
  const taken = stopped;
  stopped = undefined;
  return () => {
    // Its payer may have left, or begun another payment.
    if (taken && taken.road.store.getState().paymentRun.run === taken.run) taken.goOn();
  };
};
