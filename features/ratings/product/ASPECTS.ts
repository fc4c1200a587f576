/** The two things that she gives stars and reasons for: the lines over her reasons, and their questions. */
export const ASPECTS = {
  style: {
    title: '款式',
    liked: '喜欢的地方',
    disliked: '不喜欢的地方',
    likedKey: 'liked_style',
    dislikedKey: 'style_issues',
  },
  quality: {
    title: '质量',
    liked: '满意的地方',
    disliked: '不满意的地方',
    likedKey: 'liked_quality',
    dislikedKey: 'quality_issues',
  },
};

export type Aspect = keyof typeof ASPECTS;
