export const isWebLink = (link: string | null | undefined) => /^https?:\/\//i.test(link ?? '');
