import type { OnlyStyleParams } from '../../routes';

export interface MeasuresTexts {
  title: string;
  description: string;
  confirmButtonText: string;
}

function buttonText(mode: OnlyStyleParams) {
  if (mode.openProductsSizeFilter) return '开启合身优先';
  if (mode.singlePage) return '立即推荐';
  if (mode.styleIncomplete) return '保存';
  return mode.confirm ? '确认无误' : '下一步';
}

export const measuresTexts = (mode: OnlyStyleParams = {}): MeasuresTexts => ({
  title: mode.confirm ? '确认个人尺码' : '尺码',
  description: mode.confirm
    ? '建议测量并核对个人尺码信息，如果尺码有误请尽快更新，确认无误后可点击底部按钮告诉我们哦'
    : '我们始终坚持手工测量每件衣服，只需提供尺码信息，米沃衣箱就能为你推荐最合身的尺码',
  confirmButtonText: buttonText(mode),
});
