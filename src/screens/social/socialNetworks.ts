/** By their keys in a user's `socialLinks`. */
export const socialNetworks = {
  instagram: { label: 'Instagram', profiles: 'https://www.instagram.com/' },
  x: { label: 'X', profiles: 'https://x.com/' },
  threads: { label: 'Threads', profiles: 'https://www.threads.net/@' },
  youtube: { label: 'Youtube', profiles: 'https://www.youtube.com/@' },
  tiktok: { label: 'Tiktok', profiles: 'https://www.tiktok.com/@' },
}

export type SocialNetwork = keyof typeof socialNetworks

export const socialNetworkKeys = Object.keys(socialNetworks) as SocialNetwork[]

/** Handles are stored as they were typed. */
export const bareHandle = (typed = '') => typed.trim().replace(/^@+/, '')

/** Whatever was typed, it stays one segment of the network's own address. */
export const profileUrl = (network: SocialNetwork, handle: string) =>
  socialNetworks[network].profiles + encodeURIComponent(bareHandle(handle))
