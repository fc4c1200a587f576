/** A subscription with one of these promo codes is a free-tote trial. */
export const TRIAL_PROMO_CODES = ['BFNP_AGOG_XNJT', 'AZGY_SHPW_BNMG_28'];
