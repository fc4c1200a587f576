/** The profile property that receives the value of each onboarding answer about occasions. */
export const onboardingOccasion = [
  { name: '上班通勤', property: 'occasion_tong_qin' },
  { name: '通勤', property: 'occasion_tong_qin' },
  { name: '商务', property: 'occasion_shang_wu' },
  { name: '约会', property: 'occasion_yue_hui' },
  { name: '宴会', property: 'occasion_yan_hui' },
  { name: '度假', property: 'occasion_du_jia' },
  { name: '尝试新款', property: 'daily_29' },
] as const;
