/** The platform's pages elsewhere. Each network's sign is white on its colour, in a field of 24 by 24. */
export const socialNetworks = [
  {
    labelKey: 'profile.facebook',
    address: 'https://www.facebook.com/sorvenda',
    color: '#1877F2',
    sign: 'M13.5 20v-6.6h2.3l.4-2.7h-2.7V9.1c0-.8.3-1.4 1.5-1.4h1.4V5.2A17 17 0 0 0 14.3 5c-2.2 0-3.6 1.3-3.6 3.7v2H8.3v2.7h2.4V20z',
  },
  {
    labelKey: 'common.linkedin',
    address: 'https://www.linkedin.com/company/sorvenda',
    color: '#0A66C2',
    sign: 'M6 9.5h2.8V18H6zM7.4 5.6a1.6 1.6 0 1 1 0 3.2 1.6 1.6 0 0 1 0-3.2M10.6 9.5h2.7v1.2c.5-.8 1.4-1.4 2.7-1.4 2.3 0 3 1.4 3 3.7v5h-2.8v-4.4c0-1.1-.3-1.9-1.3-1.9-1.1 0-1.5.8-1.5 1.9V18h-2.8z',
  },
  {
    labelKey: 'profile.youtube',
    address: 'https://www.youtube.com/@sorvenda',
    color: '#FF0000',
    sign: 'M10 8.2v7.6l6.5-3.8z',
  },
  {
    labelKey: 'profile.twitter',
    address: 'https://twitter.com/sorvenda',
    color: '#1D9BF0',
    sign: 'M19 7.8a6 6 0 0 1-1.7.5 3 3 0 0 0 1.3-1.6 6 6 0 0 1-1.9.7 2.9 2.9 0 0 0-5 2.7 8.3 8.3 0 0 1-6-3.1 2.9 2.9 0 0 0 .9 3.9 2.9 2.9 0 0 1-1.3-.4 2.9 2.9 0 0 0 2.3 2.9 3 3 0 0 1-1.3.1 2.9 2.9 0 0 0 2.7 2 5.9 5.9 0 0 1-4.3 1.2 8.3 8.3 0 0 0 12.8-7.4A6 6 0 0 0 19 7.8',
  },
  {
    labelKey: 'profile.telegram',
    address: 'https://t.me/sorvenda',
    color: '#229ED9',
    sign: 'M5 11.7 18.2 6.5c.6-.2 1.1.1.9 1l-2.2 10.3c-.2.7-.6.9-1.2.6l-3.4-2.5-1.6 1.5c-.2.2-.4.4-.7.4l.2-3.4 6.2-5.6c.3-.2-.1-.4-.4-.1L8.3 13.5 5 12.5c-.7-.2-.7-.6 0-.8',
  },
  {
    labelKey: 'profile.instagram',
    address: 'https://www.instagram.com/sorvenda',
    color: '#D62976',
    sign: 'M9 5h6a4 4 0 0 1 4 4v6a4 4 0 0 1-4 4H9a4 4 0 0 1-4-4V9a4 4 0 0 1 4-4m0 1.7A2.3 2.3 0 0 0 6.7 9v6A2.3 2.3 0 0 0 9 17.3h6a2.3 2.3 0 0 0 2.3-2.3V9A2.3 2.3 0 0 0 15 6.7zM12 8.6a3.4 3.4 0 1 1 0 6.8 3.4 3.4 0 0 1 0-6.8m0 1.7a1.7 1.7 0 1 0 0 3.4 1.7 1.7 0 0 0 0-3.4m3.7-2.7a.8.8 0 1 1 0 1.6.8.8 0 0 1 0-1.6',
  },
  {
    labelKey: 'profile.aparat',
    address: 'https://www.aparat.com/sorvenda',
    color: '#ED145B',
    sign: 'M12 5a7 7 0 1 1 0 14 7 7 0 0 1 0-14M9.6 7.6a1.9 1.9 0 1 0 0 3.8 1.9 1.9 0 0 0 0-3.8m4.8 0a1.9 1.9 0 1 0 0 3.8 1.9 1.9 0 0 0 0-3.8m-4.8 5a1.9 1.9 0 1 0 0 3.8 1.9 1.9 0 0 0 0-3.8m4.8 0a1.9 1.9 0 1 0 0 3.8 1.9 1.9 0 0 0 0-3.8',
  },
] as const;
