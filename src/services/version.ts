/*
 * Parses dotted version texts into three numbers, so that versions are ordered numerically and not
 * as text. The static getters apply the same parsing to the version that the device reports for
 * the running build.
 */
import { device } from '#/platform/device'

/** A version of the app, compared number by number. */
export class Version {
  readonly Major: number
  readonly Minor: number
  readonly Patch: number

  constructor(text: string) {
    const { major, minor, patch } = Version.parseVersion(text)
    this.Major = major
    this.Minor = minor
    this.Patch = patch
  }

  /** What is missing or no number counts as 0. */
  static parseVersion(text: string) {
    // `2.10.3-beta` gives 2, 10 and 3, because `parseInt` stops at the first character that is no
    // digit. Pieces after the third are dropped.
    const [major = 0, minor = 0, patch = 0] = text
      .split('.')
      .map((piece) => Number.parseInt(piece, 10) || 0)
    return { major, minor, patch }
  }

  static getMajorAndMinor(text: string) {
    const { major, minor } = Version.parseVersion(text)
    return `${major}.${minor}`
  }

  static get currentVersionString() {
    return device.build.appVersion
  }

  static get currentVersion() {
    return new Version(Version.currentVersionString)
  }

  static get currentMajorMinorString() {
    return Version.getMajorAndMinor(Version.currentVersionString)
  }

  compareVersions(other: Version) {
    // The first difference that is not 0 decides: 2.10.0 against 2.9.5 gives 0, then 1, so the
    // patch is not looked at.
    return this.Major - other.Major || this.Minor - other.Minor || this.Patch - other.Patch
  }

  isHigherThan(other: Version) {
    return this.compareVersions(other) > 0
  }

  isEqual(other: Version) {
    return this.compareVersions(other) === 0
  }

  isMajorOrMinorChanged(other: Version) {
    return this.Major !== other.Major || this.Minor !== other.Minor
  }
}
