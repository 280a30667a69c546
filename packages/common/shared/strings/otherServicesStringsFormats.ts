import { numberWithCommas } from '../format/numberWithCommas';
import { SYMBOLS } from './SYMBOLS';

type Value = string | number;

const { RUPEE_SYMBOL } = SYMBOLS;

const isOne = (count: Value): boolean => String(count) === '1';
const counted = (count: Value, one: string, many: string): string => `${count} ${isOne(count) ? one : many}`;

const users = (count: Value): string => counted(count, 'user', 'users');
const paidInTheLast24Hours = (count: Value): string =>
  ` ${isOne(count) ? 'has' : 'have'} paid in the last 24 hours`;
const expiredOn = (date: string): string => `Expired on ${date}`;

/** The texts of `otherServicesStrings` that are built from a sign or a value. Dates come in as they are to be read. */
export const otherServicesStringsFormats = {
  // Lead forms
  yourMonthlyIncome: `Your Monthly income ${RUPEE_SYMBOL}`,
  existingEMiAmount: `Any existing emi amount ${RUPEE_SYMBOL} (Optional)`,

  // What is paid, and to whom
  paying: (category: string, amount: Value): string =>
    amount === '' ? `Paying ${category}` : `Paying ${category} of ${RUPEE_SYMBOL}${amount}`,
  payingHouseRent: (category: string, amount: Value, name: string): string =>
    `You are paying ${category} of ${RUPEE_SYMBOL}${amount} to ${name}`,
  andPayingViaUpi: (upiId: string): string => `via UPI ID ${upiId}`,
  andPayingViaAccount: (account: Value): string => `via A/c No. ${account}`,
  youPaidHouseRentTo: (first: Value, second: Value): string => `You paid ${first} ${second} to`,
  acNo: (account: Value): string => `A/c No.- ${account}`,
  exhaustedFor: (month: string): string => `Exhausted for ${month}`,
  fileSizeError: (megabytes: number): string => `Please upload a file of at most ${megabytes} MB`,

  // Fees, coins and savings
  convienceFeesInclusive: (fee: Value): string =>
    `Convenience fees : ${RUPEE_SYMBOL}${numberWithCommas(fee)} `,
  strikeOutFee: (fee: Value): string => `${RUPEE_SYMBOL}${fee}`,
  totalPayAmount: (amount: Value): string => `Total Pay ${RUPEE_SYMBOL}${numberWithCommas(amount)}`,
  gstStr: (rate: Value): string => `GST - ${rate}%`,
  dynamicamount: (amount: Value = '0'): string => `${RUPEE_SYMBOL}${amount}`,
  emiStripAmountText: (instalment: Value): string =>
    `Pay in instalments of ${RUPEE_SYMBOL}${numberWithCommas(instalment)} a month`,
  congratsYouSaved: `Congrats! You saved ${RUPEE_SYMBOL}`,
  useOnlyOneCoinToSave: `Use only one coin to save ${RUPEE_SYMBOL}`,
  youGotCoinOff: (amount: Value, coins: Value): string =>
    `You got ${RUPEE_SYMBOL} ${amount} off using ${coins} coin`,
  youGotReferralOff: (amount: Value): string => `Congrats! You saved ${RUPEE_SYMBOL}${amount}`,
  youAreSavingAmount: (amount: Value = '0'): string => `You are saving ${RUPEE_SYMBOL}${amount}`,
  youAreSavingWithTavrenoCoin: (amount: Value): string =>
    `You are saving ${RUPEE_SYMBOL}${numberWithCommas(amount)} using 1 Tavreno Coin`,

  // Who else pays
  users,
  paidInTheLast24Hours,
  usersPaidInTheLast24Hours: (count: Value): string => users(count) + paidInTheLast24Hours(count),

  // Payout and verification
  getRentTransferString: (transferred: boolean): string =>
    transferred ? 'Transferred to beneficiary' : 'Transferring to beneficiary',
  transferPayoutTime: (time: string): string => `Transfer to beneficiary at ${time}`,
  getPayOutTimeText: (time: string): string => `Transfer to beneficiary will be initiated at ${time}`,
  payoutDelayNote: (time: string): string =>
    `Transfer to beneficiary will be initiated at ${time} \nThis is to protect you against any risks \nDon't worry! Your payment is safe with us.`,
  /** Stands beside the digits of the countdown. */
  secondsBasedOnTime: (seconds: number): string => (isOne(seconds) ? 'second' : 'seconds'),

  // Coupons, cashback cards and the jackpot
  activeCouponWorth: (count: Value): string => `${counted(count, 'active coupon', 'active coupons')} worth`,
  amountCouponApply: (count: Value): string => `${counted(count, 'coupon', 'coupons')} available to apply`,
  /** A bare number is an amount; a percentage comes with its sign. */
  cashbackAmt: (value: Value): string => {
    if (value === '') return 'Get cashback';
    return `Get ${typeof value === 'number' ? RUPEE_SYMBOL : ''}${value} cashback`;
  },
  rewardFor: (category: string): string => `Reward for ${category}`,
  transId: (orderId: Value): string => `Transaction ID: ${orderId}`,
  transDt: (date: string): string => `Transaction Date: ${date}`,
  validTill: (date: string): string => `Valid till ${date}`,
  expiresIn: (days: Value): string => `Expires in ${counted(days, 'day', 'days')}`,
  expiresOn: (date: string): string => `Expires on ${date}`,
  expiredOn,
  expiredOnDt: expiredOn,
  expiredOnPower: expiredOn,
  onAPaymentOf: (amount: Value): string => `*On a payment of minimum ${RUPEE_SYMBOL}${amount}`,
  onAMinPayment: (amount: Value): string =>
    `*On a minimum payment of ${RUPEE_SYMBOL}${numberWithCommas(amount)}`,

  // Wallet
  balanceAmt: (amount: Value = 0): string => `Balance ${RUPEE_SYMBOL}${amount}`,
  walletDesc2: (coins: number, amount: Value): string =>
    `We have converted your coin balance of ${counted(coins, 'coin', 'coins')} to INR ${RUPEE_SYMBOL}${amount}. You can use the entire wallet amount while making payments`,
  amountExpiryText: (amount: Value, days: number): string =>
    days > 0
      ? `${RUPEE_SYMBOL}${amount} expires in ${counted(days, 'day', 'days')}`
      : `${RUPEE_SYMBOL}${amount} expires soon`,

  // Inviting friends
  inviteAFriend: (amount: Value): string => `Invite a friend, Earn up to ${amount}`,
  earnedTillNow: (amount: Value): string => `Earned ${RUPEE_SYMBOL}${amount} till now by inviting`,
  referralShareMsg: (code: string, link: string, brand = 'Tavreno'): string =>
    `💸 Special referral invite just for you!\nJoin ${brand} via my referral link and get an instant 20% discount on your first rent, education fee or home service payment with a credit card. 💰\n✅ Claim now: ${link}?referralCode=${encodeURIComponent(code)}`,
} as const;
