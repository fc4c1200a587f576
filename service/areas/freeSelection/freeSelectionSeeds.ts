import { seedFlag } from '../../core/World';

/** The member has opened the service: by her contract, or against a deposit. */
export const heldFreeSelection = seedFlag('freeSelection', [null, 'contract', 'deposit']);

/** Every plan has the light variant. */
export const lightFreeSelection = seedFlag('lightFreeSelection', [false, true]);
