/*
 * Does nothing and ignores its arguments: fingers page the view natively.
 */
import type { UseMousePaging } from './useMousePaging.types';

export const useMousePaging: UseMousePaging = () => {};
